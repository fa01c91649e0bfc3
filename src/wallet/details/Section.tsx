/*
 * Draws a titled block: a small grey title, then whatever children the caller passes, 12 apart on
 * white, closed off by a thin line so that stacked blocks stay apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** A white block that says what stands in it. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16, borderBottomWidth: 1, borderColor: Colors.gray_F2F2F2, backgroundColor: Colors.white },
  title: { ...Styles.size_12, color: Colors.gray_808080 },
});
