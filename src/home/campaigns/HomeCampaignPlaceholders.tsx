/*
 * Draws two blank white cards, without data or state.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';

/** Keeps the place of two campaigns. */
export const HomeCampaignPlaceholders = () => (
  <View style={styles.column}>
    <View style={styles.card} />
    <View style={styles.card} />
  </View>
);

/**
 * Altogether 32 + 139 + 8 + 139 + 38 = 356 high. Gap, side margins and corners equal those of
 * `HomeCampaignCard`.
 */
const styles = StyleSheet.create({
  column: { gap: 8, marginHorizontal: 16, marginTop: 32, marginBottom: 38 },
  card: { height: 139, borderRadius: 8, backgroundColor: Colors.white },
});
