/*
 * Draws one video as a cell: the cover fills it, a shade may lie over it, and the tick sits on
 * top. It keeps no state, so the owner says what is chosen.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { TikTokVideo } from '@/app/tiktok/records';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';

type Props = {
  video: TikTokVideo;
  isChosen: boolean;
  /** No more can be chosen. */
  isDim: boolean;
  /**
   * Also called on a dim cell, which isn't disabled: the owner must decide whether the press
   * counts.
   */
  onPress: () => void;
};

/** A video of the user's own, to choose or not. */
export const VideoChoice = ({ video, isChosen, isDim, onPress }: Props) => (
  <UIButton
    accessibilityRole="checkbox"
    accessibilityLabel={video.title}
    aria-checked={isChosen}
    style={styles.cell}
    onPress={onPress}
  >
    <Picture url={video.cover_image_url} style={StyleSheet.absoluteFill} />
    {isDim && <View style={styles.dim} />}
    <Image
      source={isChosen ? require('@/res/good/checked.png') : require('@/res/good/un_check.png')}
      style={styles.tick}
    />
  </UIButton>
);

/**
 * The ratio sets the height from the width: a cell 90 wide is 120 high.
 */
const styles = StyleSheet.create({
  cell: {
    flex: 1,
    margin: 4,
    aspectRatio: 3 / 4,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Colors.black_000,
  },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  tick: { position: 'absolute', top: 8, right: 8, width: 22, height: 22 },
});
