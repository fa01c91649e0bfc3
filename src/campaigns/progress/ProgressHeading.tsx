/*
 * Sets a title and the creator's status side by side, above a thin rule. The chip gets `explains`,
 * so a failed status can be pressed here to learn the reason, unlike on `MyCampaignCard`.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { TaskUser } from '../records';
import { StatusChip } from './StatusChip';

/** Stands above the steps of a campaign. */
export const ProgressHeading = ({ taskUser }: { taskUser: TaskUser }) => (
  <View style={styles.row}>
    <Text style={styles.title}>{I18n.t('mission.develop')}</Text>
    <StatusChip taskUser={taskUser} explains />
  </View>
);

/**
 * A minimum height rather than a fixed one: the row grows when the status wraps.
 */
const styles = StyleSheet.create({
  row: {
    ...Styles.between,
    gap: 12,
    minHeight: 44,
    marginHorizontal: 16,
    marginBottom: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: Colors.gray_F2F2F2,
  },
  title: { fontWeight: '500' },
});
