import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Size } from './Size';

export type VideoStatus = 'loading' | 'ready' | 'failed';

export type VideoHandle = { seek: (seconds: number) => void };

export type VideoProps = {
  url: string;
  paused?: boolean;
  muted?: boolean;
  /** Begins anew after its end. */
  loop?: boolean;
  /** "loading" also comes in the middle, when the network is too slow. */
  onStatus?: (status: VideoStatus) => void;
  /** Several times a second. The duration is 0 until it is known. */
  onProgress?: (seconds: number, duration: number) => void;
  /** Also at the end of each round of a loop. */
  onEnd?: () => void;
  /** A phone has stopped it, such as for a call or for music, and doesn't start it again. */
  onStop?: () => void;
  /** As the video is seen, upright. Ask only where nobody else knows: a phone has to look into the file once more. */
  onSize?: (size: Size) => void;
  ref?: Ref<VideoHandle>;
  style?: StyleProp<ViewStyle>;
};
