/*
 * Puts a mark's icon before its text. The mark brings both, with `text` as a translation key, so
 * nothing is decided here.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { Mark } from './workMarks';

/** Says how far a video or link is. */
export const MarkLine = ({ mark }: { mark: Mark }) => (
  <View style={styles.line}>
    <Image source={mark.icon} style={styles.icon} />
    <Text style={styles.text}>{I18n.t(mark.text)}</Text>
  </View>
);

/**
 * Both the line and its text may shrink, so a long translation wraps instead of running out of its
 * row.
 */
const styles = StyleSheet.create({
  line: { ...Styles.row, flexShrink: 1, gap: 4 },
  icon: { width: 16, height: 16 },
  text: { ...Styles.size_12, flexShrink: 1, color: Colors.black_333 },
});
