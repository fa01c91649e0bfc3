/*
 * Draws three outlines in the shape of a CommentRow: a head of 34, a name and a line of text. The
 * widths of the texts are also the keys, so they must differ.
 */
import { StyleSheet, View } from 'react-native';
import { Outline } from '@/ui/loading/Outline';

/** Keeps the place of a post's first comments. */
export const CommentPlaceholders = () => (
  <View>
    {[220, 160, 190].map((width) => (
      <View key={width} style={styles.row}>
        <Outline width={34} height={34} style={styles.head} />
        <View style={styles.texts}>
          <Outline width={90} height={10} />
          <Outline width={width} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  head: { borderRadius: 17 },
  texts: { gap: 10 },
});
