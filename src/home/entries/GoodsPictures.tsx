/*
 * Draws two product pictures side by side, with rank badges on request. The badges set the number
 * of places, so the row keeps its shape with no pictures, and a third picture would be left out.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';

/**
 * In order of rank: the first badge goes with pictures[0].
 */
const badges = [require('@/res/home/hot_one.png'), require('@/res/home/hot_two.png')];

/** Two products. Without any yet, their places. */
export const GoodsPictures = ({ pictures = [], ranked }: { pictures?: string[]; ranked?: boolean }) => (
  <View style={styles.row}>
    {badges.map((badge, index) => (
      <View key={badge} style={styles.place}>
        <Picture url={pictures[index]} askWidth={500} style={styles.picture} />
        {ranked && <Image source={badge} style={styles.badge} />}
      </View>
    ))}
  </View>
);

/**
 * The right padding equals the gap, so both pictures have the same space beside them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 13, paddingRight: 13 },
  place: { flex: 1 },
  picture: { aspectRatio: 1, borderWidth: 0.5, borderColor: Colors.white, borderRadius: 4 },
  badge: { position: 'absolute', top: 2, left: 2, width: 15, height: 16 },
});
