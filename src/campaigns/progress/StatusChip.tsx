/*
 * Shows the status from `getTaskStatusText` as a coloured chip, with one look for failures, one
 * for completion and one for all the rest. With `explains`, a failed chip also gets an icon and
 * becomes a button, whose alert shows the text from `failureReason`. Otherwise it stays a plain
 * view that handles no press.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { TaskUser } from '../records';
import { failureReason, getTaskStatusText, TaskStatus } from './taskStatus';

type Props = {
  /**
   * Its counts of works matter too: the same checks can give another status when a video is
   * missing. `MyCampaignCard` therefore passes it through `withWorkCount` first.
   */
  taskUser: TaskUser;
  /** A press tells why the creator has failed. Not on a card, whose press opens the campaign. */
  explains?: boolean;
};

/** Where a creator stands in a campaign. Long texts wrap, so that whatever stands beside it keeps its place. */
export function StatusChip({ taskUser, explains }: Props) {
  const { status, title } = getTaskStatusText(taskUser);
  // A refused account has a status of its own, apart from later failures, but looks the same and
  // can be explained the same way.
  const hasFailed = status === TaskStatus.failed || status === TaskStatus.accountRefused;
  const look = hasFailed ? looks.failed : status === TaskStatus.completed ? looks.completed : looks.running;
  const chip = (
    <View style={[styles.chip, look.ground]}>
      <Text style={[styles.text, look.text]}>{I18n.t(title)}</Text>
      {explains && hasFailed && <Image source={require('@/res/home/Mission/missionError.png')} />}
    </View>
  );
  // Both conditions are needed for a button; there is no reason to tell while nothing has failed.
  if (!explains || !hasFailed) return chip;
  const explain = () => showAlert({ title: I18n.t('mission.campaignFailed'), text: failureReason(taskUser) });
  return (
    <UIButton style={styles.button} onPress={explain}>
      {chip}
    </UIButton>
  );
}

/**
 * The button's padding of 10 makes it easier to hit, and the margin of -10 takes the same height
 * back, so the row stays as high as with the bare chip. Change the two together.
 */
const styles = StyleSheet.create({
  button: { flexShrink: 1, marginVertical: -10, paddingVertical: 10 },
  chip: { ...Styles.row, flexShrink: 1, gap: 4, paddingVertical: 4, paddingHorizontal: 8, borderRadius: 4 },
  text: { ...Styles.size_12, flexShrink: 1 },
});

/**
 * `StatusChip` reads this only when it renders, after the whole module has run, so it may stand
 * below it.
 */
const looks = {
  completed: StyleSheet.create({ ground: { backgroundColor: '#F8FDFA' }, text: { color: Colors.green_1E8E5A } }),
  failed: StyleSheet.create({ ground: { backgroundColor: '#FEF7F7' }, text: { color: '#EB5757' } }),
  running: StyleSheet.create({ ground: { backgroundColor: '#FFFBF2' }, text: { color: Colors.amber_B26B00 } }),
};
