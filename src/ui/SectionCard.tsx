import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from './Colors';
import { Styles } from './Styles';
import { Text } from './Text';

type Props = { title: string; renderRight?: ReactNode; children: ReactNode; style?: StyleProp<ViewStyle> };

/** A part of a page that tells much of one thing, such as a product, under a title of its own. */
export function SectionCard({ title, renderRight, children, style }: Props) {
  return (
    <View style={[styles.card, style]}>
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

const styles = StyleSheet.create({
  card: { marginTop: 8, paddingHorizontal: 12, paddingBottom: 12, backgroundColor: Colors.white },
  head: { ...Styles.between, gap: 8, minHeight: 44 },
  title: { flexShrink: 1, fontWeight: '500' },
});
