/*
 * Lays figures out in a wrapping row. After an odd number an empty half follows, without which the
 * last tile would grow to the full width.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { type FigureProps, FigureView } from './FigureView';

/** Figures on tiles, two side by side. */
export const FigureGrid = ({ figures }: { figures: readonly FigureProps[] }) => (
  <View style={styles.tiles}>
    {figures.map((figure, place) => (
      <FigureView key={place} {...figure} style={[styles.half, styles.tile]} />
    ))}
    {figures.length % 2 === 1 && <View style={styles.half} />}
  </View>
);

/**
 * Two tiles of 40% fit beside each other and a third would make 120%, so it wraps; `flexGrow`
 * shares out what is left.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  half: { flexGrow: 1, flexBasis: '40%', paddingHorizontal: 10 },
  tile: { paddingVertical: 10, borderRadius: 8, backgroundColor: Colors.gray_F7F7F7 },
});
