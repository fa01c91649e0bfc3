/*
 * Draws four grey cards in the shape of a member's: a round head, three lines of text and a block
 * for the figures. The widths vary like real names and also serve as keys, so no two may be equal.
 */
import { StyleSheet, View } from 'react-native';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';

/** Keeps the place of a team's first members while nobody is known. */
export const MemberPlaceholders = () => (
  <View>
    {[120, 90, 140, 104].map((width) => (
      <View key={width} style={styles.card}>
        <View style={styles.person}>
          <Outline width={48} height={48} style={styles.head} />
          <View style={styles.texts}>
            <Outline width={width} />
            <Outline width={84} height={10} />
            <Outline width={96} height={10} />
          </View>
        </View>
        <View style={styles.figures} />
      </View>
    ))}
  </View>
);

/**
 * The head's radius is half its size of 48, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: { ...Styles.card, marginTop: 8, marginHorizontal: 12 },
  person: { ...Styles.row, gap: 10 },
  head: { borderRadius: 24 },
  texts: { gap: 8 },
  figures: { height: 54, borderRadius: 8, backgroundColor: '#F7F8F9' },
});
