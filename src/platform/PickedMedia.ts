/** A local file that can be shown and uploaded. */
export type MediaFile = {
  uri: string;
  /** As in "image/jpeg". */
  type: string;
  /** In pixels. 0 is an unknown one. */
  width: number;
  height: number;
  /** In bytes. */
  size: number;
};

/** A picture or video that the user has picked. */
export type PickedMedia = MediaFile & {
  /** A still of the video. */
  cover?: MediaFile;
};
