import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle } from 'react';
import { AppState } from 'react-native';
import type { VideoProps } from './VideoProps';

const statuses = { idle: 'loading', loading: 'loading', readyToPlay: 'ready', error: 'failed' } as const;

/** A video without any controls, shown whole. */
export function Video({ url, paused, muted = false, loop = false, ref, style, ...events }: VideoProps) {
  const player = useVideoPlayer(url, (created) => {
    created.timeUpdateEventInterval = 0.25;
  });
  player.muted = muted;
  player.loop = loop;

  useEffect(() => {
    if (paused) return player.pause();
    player.play();
    // While the user is in another application the phone pauses it, and leaves it so.
    const listener = AppState.addEventListener('change', (state) => state === 'active' && player.play());
    return () => listener.remove();
  }, [player, paused]);

  useEventListener(player, 'statusChange', ({ status }) => events.onStatus?.(statuses[status]));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => events.onProgress?.(currentTime, player.duration || 0));
  useEventListener(player, 'playToEnd', () => events.onEnd?.());

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      player.currentTime = seconds;
    },
  }));

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="contain"
      surfaceType="textureView" // on Android the other kind ignores round corners
      style={style}
    />
  );
}
