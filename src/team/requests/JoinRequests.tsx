import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Toast } from '@/ui/overlays/Toast';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { showLimit } from '../showLimit';
import { TeamApi } from '../TeamApi';
import { RequestList } from './RequestList';
import type { Outcome } from './RequestRow';

/** Creators who want to join the user's team. */
export const JoinRequests = ({ page }: { page: Page }) => (
  <RequestList
    page={page}
    header={<Text style={styles.note}>{I18n.t('team.creatorJoinTeam')}</Text>}
    api={TeamApi.getJoinRequests}
    outcomeOf={outcomeOf}
    question={I18n.t('team.bindTitle')}
    agree={I18n.t('team.agreed')}
    answer={TeamApi.answerJoining}
    tell={tell}
  />
);

function outcomeOf(status: number): Outcome | undefined {
  if (status === 0) return undefined;
  if (status === 1) return { text: 'team.approved' };
  return { text: status === 2 ? 'team.unBindRefused' : 'fail', isRed: true };
}

const TEAM_IS_FULL = 110402;
const HAS_NO_LEADER = 110105;

/** What became of an approval. Any other code says that it failed. */
const approvals: Record<number, TextKey> = { 0: 'team.successAgreeJoin', 110403: 'team.creatorInOtherTeam' };

function tell(isAgree: boolean, code: number) {
  if (!isAgree) Toast.info(I18n.t(code ? 'team.failRefuseJoin' : 'team.successRefuseJoin'));
  else if (code === TEAM_IS_FULL) showLimit('team.crewReachedLimit', 'team.crewReachedLimitText');
  else if (code === HAS_NO_LEADER) askForLeader();
  else Toast.info(I18n.t(approvals[code] ?? 'team.failAgreeJoin'));
}

/** Only who has a leader can lead. */
const askForLeader = () =>
  showAlert({
    title: I18n.t('team.failAgreeJoin'),
    text: I18n.t('team.needEnterMaster'),
    buttons: [{ title: I18n.t('team.selectMaster'), onPress: () => NavigationService.navigate('RecommandTeamPage') }],
  });

const styles = StyleSheet.create({
  note: { ...Styles.size_12, paddingVertical: 12, paddingHorizontal: 16, color: Colors.gray_808080 },
});
