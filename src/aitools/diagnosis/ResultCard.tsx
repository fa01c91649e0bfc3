/*
 * Frames a section of the result with a title, an optional subtitle, the content and an optional
 * note. Its texts come in as translation keys, so callers pass no finished words.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  title: TextKey;
  subtitle?: TextKey;
  children: ReactNode;
  /** Explains the card, at its foot. */
  note?: TextKey;
};

/** A part of what a check has found out. */
export const ResultCard = ({ title, subtitle, children, note }: Props) => (
  <View style={styles.card}>
    <Text style={styles.title} accessibilityRole="header">
      {I18n.t(title)}
    </Text>
    {subtitle && <Text style={styles.note}>{I18n.t(subtitle)}</Text>}
    {children}
    {note && <Text style={styles.note}>{I18n.t(note)}</Text>}
  </View>
);

/**
 * `alignItems` leaves the children at their own width, so content that should fill the card has to
 * stretch itself, as `GenderBar` does with `alignSelf`.
 */
const styles = StyleSheet.create({
  card: { ...Styles.card, alignItems: 'center', marginTop: 20, marginHorizontal: 16, padding: 16 },
  title: { ...Styles.size_16, fontWeight: '600', textAlign: 'center' },
  note: { ...Styles.size_12, textAlign: 'center', color: Colors.gray_808080 },
});
