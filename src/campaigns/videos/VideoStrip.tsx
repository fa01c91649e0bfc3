/*
 * Draws the covers of handed-in works in a row that scrolls sideways, each a button that is spoken
 * by its description. One handler serves all covers. When it is given, every cover lies under a
 * dark layer, and the mark that belongs to the work's status is drawn on that layer.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { workMarks } from '../progress/workMarks';
import type { TaskWork } from '../records';

type Props = {
  works: TaskWork[];
  /** Leads to more about them, and so each says how far its review is. */
  onPress?: () => void;
};

/** The videos that were handed in, side by side. */
export const VideoStrip = ({ works, onPress }: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
    {works.map(({ id, img, description, status }) => {
      // A status may have no mark. Its cover is then dimmed like the others, but bears no icon.
      const mark = workMarks[status];
      return (
        <UIButton key={id} accessibilityLabel={description} onPress={onPress}>
          <Picture url={img} askWidth={200} style={styles.cover} />
          {onPress && <View style={styles.dim}>{mark && <Image source={mark.icon} style={styles.mark} />}</View>}
        </UIButton>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { gap: 5 },
  cover: { width: 68, height: 90, borderRadius: 4 },
  dim: { ...StyleSheet.absoluteFill, ...Styles.center, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  mark: { width: 20, height: 20 },
});
