/*
 * Stacks a count over its translated label, both flush right. The count is passed on even when it
 * is undefined, with `shortNumber` as the way to write it, so `ifKnown` decides what stands there
 * meanwhile.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { ifKnown } from '@/app/tools/texts';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** How many follow a person on TikTok, at the right of their `PersonRow`. */
export function FollowerCount({ count }: { count?: number }) {
  const { text, faintText } = useContext(Look);
  return (
    <View collapsable={false} style={styles.column}>
      <Text style={[styles.count, { color: text }]}>{ifKnown(count, shortNumber)}</Text>
      <Text style={[styles.label, { color: faintText }]}>{I18n.t('follower')}</Text>
    </View>
  );
}

/**
 * No colours here: they come from `Look` at each render.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: 4 },
  count: { fontWeight: '500' },
  label: Styles.size_12,
});
