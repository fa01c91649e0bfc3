/*
 * Shows the room's overall percentage as a number and a bar, and under it the tasks as a row of
 * pictures joined by arrows. The row comes from taskNames and tasks alone, so it is complete
 * before the room is known. Until then an outline stands in for the number and the bar is empty; a
 * room without a percentage gets neither outline nor number. The bar takes a share of one, so a
 * withdrawPct of 20 becomes 0.2.
 */
import { Fragment } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { ProgressBar } from '@/ui/display/ProgressBar';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ActivityRoom } from '../records';
import { taskNames } from '../roomTasks';
import { tasks } from '../tasks';

/** How far the user is all in all, and the way to the prize. */
export const ProgressCard = ({ room }: { room?: ActivityRoom }) => (
  <View style={styles.card}>
    <View style={Styles.between}>
      <Text style={styles.title}>{I18n.t('active.detail.progress')}</Text>
      {!room && <Outline width={56} />}
      {room?.withdrawPct !== undefined && (
        <Text style={styles.faint}>
          <Text style={styles.percent}>{room.withdrawPct}</Text>/100%
        </Text>
      )}
    </View>
    <ProgressBar share={Number(room?.withdrawPct ?? 0) / 100} style={styles.bar} />
    <Text style={styles.heading} accessibilityRole="header">
      {I18n.t('active.component.steps')}
    </Text>
    <View style={styles.steps}>
      {taskNames.map((name, index) => (
        <Fragment key={name}>
          {index > 0 && <Image source={require('@/res/activity/step_arrow.png')} style={styles.arrow} />}
          <View style={styles.step}>
            <Image source={tasks[name].picture} style={styles.picture} />
            <Text style={styles.text}>{I18n.t(tasks[name].title)}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  </View>
);

/**
 * The steps share equally what width the arrows leave. The arrow's top margin of 14 is measured
 * against the pictures, which are 44 high, so a change to one needs a look at the other.
 */
const styles = StyleSheet.create({
  card: { ...Styles.card, padding: 16 },
  title: { fontWeight: '600' },
  faint: { color: Colors.gray_999 },
  percent: { ...Styles.size_18, fontWeight: '700', color: Colors.red_FA0C43 },
  bar: { height: 8 },
  heading: {
    marginTop: 4,
    paddingLeft: 8,
    borderLeftWidth: 3,
    borderColor: Colors.red_FA0C43,
    fontWeight: '600',
  },
  steps: { flexDirection: 'row' },
  arrow: { marginTop: 14 },
  step: { flex: 1, alignItems: 'center', gap: 6 },
  picture: { width: 44, height: 44 },
  text: { ...Styles.size_12, textAlign: 'center', color: Colors.gray_666 },
});
