import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle } from 'react';
import { AppState } from 'react-native';
import type { Size } from './Size';
import type { VideoProps } from './VideoProps';

const statuses = { idle: 'loading', loading: 'loading', readyToPlay: 'ready', error: 'failed' } as const;

/** For so long a video may rest before it counts as stopped, in milliseconds: it does so before it begins anew. */
const PATIENCE = 1000;

/** Phones film lying on their side and note how to turn the video. Only its stills follow that, its tracks don't. */
async function findSize(player: VideoPlayer, tell: (size: Size) => void) {
  const [still] = await player.generateThumbnailsAsync(0, { maxWidth: 100, maxHeight: 100 }).catch(() => []);
  if (still) tell(still);
}

/** A video without any controls, shown whole. */
export function Video({ url, paused, muted = false, loop = false, onStop, ref, style, ...events }: VideoProps) {
  const player = useVideoPlayer(url, (created) => {
    created.timeUpdateEventInterval = 0.25;
    created.audioMixingMode = 'auto'; // an iPhone's own choice stops the user's music even for a video without sound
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

  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });
  useEffect(() => {
    if (paused || isPlaying) return;
    const timer = setInterval(() => {
      if (player.status !== 'readyToPlay' || AppState.currentState !== 'active') return; // slow, or out of sight
      if (muted) player.play();
      else onStop?.();
    }, PATIENCE);
    return () => clearInterval(timer);
  }, [player, paused, isPlaying, muted, onStop]);

  useEventListener(player, 'statusChange', ({ status }) => events.onStatus?.(statuses[status]));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => events.onProgress?.(currentTime, player.duration || 0));
  useEventListener(player, 'playToEnd', () => events.onEnd?.());
  useEventListener(player, 'sourceLoad', () => events.onSize && findSize(player, events.onSize));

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
