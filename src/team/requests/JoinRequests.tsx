/*
 * Sets up the shared request list for creators who ask to join: where the requests come from, how
 * they are answered, and which texts go with each answer. `outcomeOf` turns a stored status into
 * the label of a row, and `explanations` maps certain codes to messages of their own.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Showable } from '@/app/navigation/whenShown';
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
export const JoinRequests = ({ page }: { page: Showable }) => (
  <RequestList
    page={page}
    header={<Text style={styles.note}>{I18n.t('team.creatorJoinTeam')}</Text>}
    api={TeamApi.listJoinRequests}
    outcomeOf={outcomeOf}
    question={I18n.t('team.bindTitle')}
    agree={I18n.t('team.agreed')}
    answer={TeamApi.answerJoining}
    yes={{ status: 1, success: 'team.successAgreeJoin', failure: 'team.failAgreeJoin' }}
    no={{ status: 2, success: 'team.successRefuseJoin', failure: 'team.failRefuseJoin' }}
    explanations={explanations}
  />
);

/**
 * Undefined stands for a request still pending. Status 2 reads as refused and any other number,
 * such as 3, as failed; both are red.
 */
function outcomeOf(status: number): Outcome | undefined {
  if (status === 0) return undefined;
  if (status === 1) return { text: 'team.approved' };
  return { text: status === 2 ? 'team.unBindRefused' : 'fail', isRed: true };
}

/** Only who has a leader can lead. */
const askForLeader = () =>
  showAlert({
    title: I18n.t('team.failAgreeJoin'),
    text: I18n.t('team.needEnterMaster'),
    buttons: [{ title: I18n.t('team.selectMaster'), onPress: () => NavigationService.navigate('LeadersPage') }],
  });

/** Why the team can't take a creator in. */
const explanations = {
  // `askForLeader` is read while this object is built, so it must be declared above. The other two
  // are wrapped in functions, which puts off their work, including the text lookup, until they are
  // called.
  110402: () => showLimit('team.crewReachedLimit', 'team.crewReachedLimitText'),
  110403: () => Toast.info(I18n.t('team.creatorInOtherTeam')),
  110105: askForLeader,
};

const styles = StyleSheet.create({
  note: { ...Styles.size_12, paddingVertical: 12, paddingHorizontal: 16, color: Colors.gray_808080 },
});
