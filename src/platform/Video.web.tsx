/*
 * Plays a video in the browser's own element and passes its events on in the words of
 * `VideoProps`. `paused` and `url` drive it through an effect, while a parent seeks through the
 * ref. Looping is done by hand in `end`.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoProps } from './VideoProps';

/** A video without any controls, shown whole. */
export function Video({ url, paused, muted, loop, ref, style, ...events }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);

  // A new `url` makes the element load afresh without playing, so the effect has to run for it
  // too.
  useEffect(() => {
    if (!video.current) return;
    if (paused) video.current.pause();
    else play(video.current);
  }, [paused, url]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (video.current) video.current.currentTime = seconds;
    },
  }));

  /** A video with the browser's own `loop` never tells that it ends. */
  const end = ({ currentTarget }: { currentTarget: HTMLVideoElement }) => {
    events.onEnd?.();
    // Playing an ended video starts it from the beginning, after `onEnd` has been told of the
    // round.
    if (loop && !paused) play(currentTarget);
  };

  return (
    <video
      ref={video}
      src={url}
      muted={muted}
      playsInline
      style={StyleSheet.flatten([styles.video, style]) as object}
      onCanPlay={() => events.onStatus?.('ready')}
      onWaiting={() => events.onStatus?.('loading')}
      onError={() => events.onStatus?.('failed')}
      onLoadedMetadata={({ currentTarget: { videoWidth: width, videoHeight: height } }) =>
        events.onSize?.({ width, height })
      }
      onTimeUpdate={({ currentTarget }) => events.onProgress?.(currentTarget.currentTime, currentTarget.duration || 0)}
      onEnded={end}
    />
  );
}

/** Before the first touch, browsers play nothing that can be heard. */
async function play(video: HTMLVideoElement) {
  try {
    await video.play();
  } catch (refusal) {
    if ((refusal as Error).name !== 'NotAllowedError') return; // paused again, or broken
    video.muted = true;
    // A second refusal is dropped here, or it would surface as an unhandled rejection.
    video.play().catch(() => {});
  }
}

/**
 * Without pointer events, presses go to whatever lies around or beneath the video.
 */
const styles = { video: { width: '100%', height: '100%', objectFit: 'contain', pointerEvents: 'none' } } as const;
