/*
 * Shows the leader's profile in a sheet, with at most one action below it. `unbindStatus` picks
 * the action: 0 offers to quit the team, 1 opens the notice about the pending request, and any
 * other value, or none, leaves the sheet without a button. `page` is needed only for quitting,
 * where the question and the request run on its behalf.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import type { UpperUserInfo } from '@/team/records';
import { ReachButtons } from '@/team/views/ReachButtons';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { LeaderProfile } from './LeaderProfile';
import { askToLeave, showPendingRequest } from './leaveTeam';

/** All about the user's team leader, and the way out of the team. */
export const LeaderSheet = ({ leader, page }: { leader: UpperUserInfo; page: Page }) => (
  <Sheet title={I18n.t('my.master')}>
    <LeaderProfile leader={leader} right={<ReachButtons person={leader} />} />
    {leader.unbindStatus === 0 && <Action title={I18n.t('team.quitTeam')} onPress={() => askToLeave(leader, page)} />}
    {leader.unbindStatus === 1 && (
      <Action title={I18n.t('team.exitProcess')} onPress={() => showPendingRequest(leader)} />
    )}
  </Sheet>
);

/**
 * Both actions share this muted style; the status checks above exclude each other, so two never
 * appear together.
 */
const Action = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <UIButtonWithSingleText text={title} btnStyle={styles.action} textStyle={styles.title} onPress={onPress} />
);

const styles = StyleSheet.create({
  action: { height: 44, marginTop: 8 },
  title: { ...Styles.size_12, color: Colors.gray_808080 },
});
