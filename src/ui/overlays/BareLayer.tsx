import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';

/** Dims what lies below an overlay's bare element, but leaves it usable. */
export const BareLayer = ({ children }: { children: ReactNode }) => <View style={styles.layer}>{children}</View>;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: Colors.gray_000_75, pointerEvents: 'box-none' },
});
