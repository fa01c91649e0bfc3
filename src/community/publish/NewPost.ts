import { sumOf } from '@/app/tools/money';
import type { MediaFile, PickedMedia } from '@/platform/PickedMedia';

/** What the user has written and picked for a post. */
export type NewPost = {
  /** One of `PostKind`. */
  kind: number;
  text: string;
  /** Pictures, or one video. */
  media: PickedMedia[];
  /** The picture that stands for the video. */
  cover?: MediaFile;
};

/** In bytes. */
export const sizeOf = (files: (MediaFile | undefined)[]) => sumOf(...files.map((file) => file?.size));
