/*
 * Shows a sheet with a single button and, in one centred paragraph, the period from the task's
 * startTime to its endTime, which periodText puts into words. The period is nested in the outer
 * text so that it can have a weight of its own.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { periodText } from '../dayText';
import type { Task } from '../records';

/** Tells when creators can sign up for an announced campaign. */
export const UpcomingSheet = ({ task }: { task: Task }) => (
  <Sheet foot={<SheetButton title={I18n.t('ok')} />}>
    <Text style={styles.text}>
      {I18n.t('mission.taskNotBegin')}：{'\n'}
      <Text style={styles.period}>{periodText(task.startTime, task.endTime)}</Text>
    </Text>
  </Sheet>
);

const styles = StyleSheet.create({
  text: { ...Styles.size_14, lineHeight: 22, textAlign: 'center', color: Colors.gray_808080 },
  period: { fontWeight: '500' },
});
