/*
 * Draws three outlines in the shape of a PostCell: a head of 40 with a name, a line of text and a
 * picture. The widths of the names are also the keys, so they must differ.
 */
import { StyleSheet, View } from 'react-native';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';

/** Keep the places of a list's first posts. */
export const PostPlaceholders = () => (
  <View>
    {[150, 110, 130].map((width) => (
      <View key={width} style={styles.post}>
        <View style={styles.author}>
          <Outline width={40} height={40} style={styles.head} />
          <Outline width={width} />
        </View>
        <Outline width="90%" />
        <Outline width={200} height={200} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  post: { gap: 12, padding: 16 },
  author: { ...Styles.row, gap: 10 },
  head: { borderRadius: 20 },
});
