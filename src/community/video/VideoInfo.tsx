/*
 * Lays the author, at most two lines of the post's text and a seek bar over the lower edge of a
 * video. The player's state comes in through the props, and a seek goes back to it through
 * `onSeek`. The look from `lookOf(true)` reaches the author's row alone, so the text below sets
 * its own white. The knob shows only while the video is paused.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { Look, lookOf } from '@/ui/Look';
import { SeekBar } from '@/ui/media/SeekBar';
import type { Playing } from '@/ui/media/VideoPlayer';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { AuthorRow } from '../AuthorRow';
import type { SocialNews } from '../records';

type Props = Playing & { post: SocialNews };

/** Over the foot of a post's video: who shows what, and where the video is. */
export const VideoInfo = ({ post, paused, seconds, duration, onSeek }: Props) => (
  <View style={styles.foot}>
    <View style={styles.words}>
      <Look.Provider value={lookOf(true)}>
        <AuthorRow post={post} />
      </Look.Provider>
      <Text numberOfLines={2} style={styles.text}>
        {post.content}
      </Text>
    </View>
    <SeekBar
      seconds={seconds}
      duration={duration}
      onSeek={onSeek}
      color={Colors.white}
      height={2}
      showKnob={paused}
      style={styles.bar}
    />
  </View>
);

/**
 * The bar's padding of 21 above and below its 2 points makes 44.
 */
const styles = StyleSheet.create({
  foot: {
    paddingTop: 48,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
    ...gradient('linear-gradient(transparent, rgba(0, 0, 0, 0.6) 35%, rgba(0, 0, 0, 0.75))'),
  },
  /** A tap on them is one on the video. */
  words: { gap: 8, pointerEvents: 'none' },
  text: { ...Styles.size_14, color: Colors.white },
  bar: { marginHorizontal: 0, paddingVertical: 21 },
});
