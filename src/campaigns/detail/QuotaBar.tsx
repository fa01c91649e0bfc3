/*
 * Shows the places left as a number from placesLeft and as a bar from takenPercent. With nobody
 * signed up the bar is only 80% red, since takenPercent answers 20 then.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { placesLeft } from '../placesLeft';
import type { Task } from '../records';
import { takenPercent } from './takenPercent';

/** How many places a campaign has left: the red part. */
export function QuotaBar({ task }: { task: Task }) {
  // With 45 of 100 places taken this is 55%. takenPercent stops at 100, so an overbooked campaign
  // gives 0% and no negative width.
  const width: DimensionValue = `${100 - takenPercent(task)}%`;
  return (
    <View style={styles.column}>
      <Text style={styles.text}>
        {I18n.t('mission.remainingQuota')}: {placesLeft(task)}
      </Text>
      <View style={styles.bar}>
        <View style={[styles.left, { width }]} />
      </View>
    </View>
  );
}

/**
 * The red part keeps to the right end, so the grey grows from the left as places are taken.
 */
const styles = StyleSheet.create({
  column: { flexShrink: 1, alignItems: 'flex-end', gap: 6 },
  text: { ...Styles.size_12, textAlign: 'right', color: Colors.gray_808080 },
  bar: { width: 106, height: 18, borderRadius: 9, overflow: 'hidden', backgroundColor: Colors.gray_E5E5E5 },
  left: { alignSelf: 'flex-end', height: '100%', backgroundColor: Colors.red_FA0C43 },
});
