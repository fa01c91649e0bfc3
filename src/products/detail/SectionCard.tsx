/*
 * Frames its children in a white card under a heading row, with room for something at the right of
 * the title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * Despite its name, renderRight takes a finished element and not a function.
 */
type Props = { title: string; renderRight?: ReactNode; children: ReactNode };

/** A part of the product page under a title of its own. */
export function SectionCard({ title, renderRight, children }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        {renderRight}
      </View>
      {children}
    </View>
  );
}

/**
 * The minimum height keeps heading rows alike with or without something at the right, and a long
 * title shrinks to leave that its room.
 */
const styles = StyleSheet.create({
  card: { marginTop: 8, paddingHorizontal: 12, paddingBottom: 12, backgroundColor: Colors.white },
  head: { ...Styles.between, gap: 8, minHeight: 44 },
  title: { flexShrink: 1, fontWeight: '500' },
});
