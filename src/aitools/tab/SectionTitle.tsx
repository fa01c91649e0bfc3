/*
 * Renders a heading in the text colour of the current look, which it takes from context, and marks
 * it as a header for screen readers.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Stands above a part of the page. */
export const SectionTitle = ({ title }: { title: string }) => (
  <Text style={[styles.title, { color: useContext(Look).text }]} accessibilityRole="header">
    {title}
  </Text>
);

const styles = StyleSheet.create({
  title: { ...Styles.size_16, marginTop: 24, marginBottom: 12, marginHorizontal: 16, fontWeight: '600' },
});
