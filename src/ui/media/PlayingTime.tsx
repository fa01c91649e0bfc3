/*
 * Lays a band with a seek bar and two times, the position and the length, over the foot of a
 * video. It keeps no state: the times come in from outside, and a seek goes out through `onSeek`.
 */
import { ImageBackground, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { useFootSpace } from '@/ui/insets';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { clockText } from './clockText';
import { SeekBar } from './SeekBar';

type Props = { seconds: number; duration: number; onSeek: (seconds: number) => void };

/** The foot of a video on the whole screen. */
export function PlayingTime({ seconds, duration, onSeek }: Props) {
  const paddingBottom = useFootSpace() + 6;
  return (
    <ImageBackground
      source={require('@/res/good/video_mask.png')}
      resizeMode="stretch"
      style={[styles.band, { paddingBottom }]}
      imageStyle={styles.mask}
    >
      <SeekBar seconds={seconds} duration={duration} onSeek={onSeek} />
      <View style={styles.times}>
        <Text style={styles.time}>{clockText(seconds)}</Text>
        <Text style={styles.time}>{clockText(duration)}</Text>
      </View>
    </ImageBackground>
  );
}

/**
 * The band's height follows its width: 390 wide makes it 234 high, with its content at the bottom.
 * As it is `box-none`, touches on its empty part reach the video behind it.
 */
const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    aspectRatio: 1 / 0.6,
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  mask: { height: '100%' }, // a browser doesn't stretch it by itself
  times: { ...Styles.between, marginHorizontal: 10 },
  time: { ...Styles.size_12, color: Colors.white },
});
