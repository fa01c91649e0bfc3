/*
 * Plays a list of videos in turn and starts again after the last, holding a cover over each until
 * its player is ready.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { secureAddress } from '@/app/tools/webAddress';
import { Video } from '@/platform/Video';
import { Picture } from '@/ui/display/Picture';
import type { CaseVideo } from '../records';
import { videoCover } from '../videoCover';

type Props = { videoList: CaseVideo[]; playing: boolean };

/** A product's videos one after the other, without sound. Whatever isn't playing shows its cover, and has no player. */
export function ProductVideoView({ videoList, playing }: Props) {
  const [index, setIndex] = useState(0);
  const [ready, setReady] = useState(false);
  // The hook stands before `&&` so that it runs on every render; behind `playing` it would be
  // skipped at times, which React forbids.
  const plays = useIsFocused() && playing;
  const video = videoList[index];
  // Covers an empty list, and an index left over from a longer one.
  if (!video) return null;

  // A single video has to loop by itself: (0 + 1) % 1 is 0 again, so `playNext` would change
  // neither index nor key.
  const isAlone = videoList.length === 1;
  const playNext = () => {
    // Brings the cover back until the next player reports that it is ready.
    setReady(false);
    setIndex((index + 1) % videoList.length);
  };
  return (
    <View style={styles.frame}>
      {plays && (
        <Video
          key={video.videoUrl}
          muted
          url={secureAddress(video.videoUrl)}
          loop={isAlone}
          onStatus={(status) => setReady(status === 'ready')}
          onEnd={isAlone ? undefined : playNext}
          style={StyleSheet.absoluteFill}
        />
      )}
      {!(plays && ready) && <Picture url={videoCover(video)} askWidth={300} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, backgroundColor: '#000' },
});
