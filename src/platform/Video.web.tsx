import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoProps } from './VideoProps';

/** A video without any controls, shown whole. */
export function Video({ url, paused, muted, loop, ref, style, ...events }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);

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

  return (
    <video
      ref={video}
      src={url}
      muted={muted}
      loop={loop}
      playsInline
      style={StyleSheet.flatten([styles.video, style]) as object}
      onCanPlay={() => events.onStatus?.('ready')}
      onWaiting={() => events.onStatus?.('loading')}
      onError={() => events.onStatus?.('failed')}
      onTimeUpdate={({ currentTarget }) => events.onProgress?.(currentTarget.currentTime, currentTarget.duration || 0)}
      onEnded={events.onEnd}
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
    video.play().catch(() => {});
  }
}

const styles = { video: { width: '100%', height: '100%', objectFit: 'contain', pointerEvents: 'none' } } as const;
