/*
 * Draws the place of a product over a small picture, choosing medal or number by whether the rank
 * finds an entry in the list of medals.
 */
import { ImageBackground, StyleSheet } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * The order matters: rank 1 takes index 0.
 */
const medals = [
  require('@/res/home/hot_one.png'),
  require('@/res/home/hot_two.png'),
  require('@/res/home/hot_three.png'),
];

/** The first three places have medals, the others up to the tenth a number. */
export function RankBadge({ rank }: { rank: number }) {
  // From 11 on there is no badge.
  if (rank > 10) return null;
  // Rank 4 reads index 3, finds undefined, and so gets the plain picture with its number as text.
  const medal = medals[rank - 1];
  return (
    <ImageBackground
      source={medal ?? require('@/res/home/hot_four.png')}
      accessibilityLabel={medal && String(rank)}
      style={styles.badge}
    >
      {!medal && <Text style={styles.rank}>{rank}</Text>}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  badge: { ...Styles.center, width: 21, height: 23 },
  rank: { ...Styles.size_10, fontWeight: '500', color: Colors.white },
});
