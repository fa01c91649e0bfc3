import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import { AppEventBus } from '@/app/events/AppEventBus';
import { RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { parseTime } from '@/app/tools/dates';
import { fillIn } from '@/app/tools/texts';
import { IncomeApi } from '@/income/IncomeApi';
import type { UpperUserInfo } from '@/team/records';
import { TeamApi } from '@/team/TeamApi';
import { BButton } from '@/ui/buttons/BButton';
import { AlertSheet } from '@/ui/overlays/AlertSheet';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Modal } from '@/ui/overlays/Modal';
import { Toast } from '@/ui/overlays/Toast';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { PersonSheet } from './PersonSheet';

/** So long a member has to stay. */
const DAYS = 3;
const TOO_EARLY = 110502;

/** Asks whether the user really wants to leave the team, unless they have only just joined it. */
export const askToLeave = oneAtATime(async (leader: UpperUserInfo) => {
  const request = IncomeApi.getFigures({ filterType: 0 });
  const team = await LoadingToast.during(request.catch(() => null)); // the server checks it too
  if (!Modal.element) return; // the user has closed the sheet meanwhile
  if (parseTime(team?.bindTime).add(DAYS, 'day').isAfter(dayjs())) return Toast.info(I18n.t('team.lessThanThirty'));
  Modal.show(
    <PersonSheet
      title={I18n.t('team.quitTeam')}
      text={fillIn(I18n.t('team.needEnoughSevenDay'), leader.userName)}
      person={leader}
      foot={<BButton title={I18n.t('team.agreed')} onPress={leave} />}
    />,
  );
});

/** Asks the leader to let the user go. */
const leave = oneAtATime(async () => {
  try {
    await TeamApi.askToLeave();
  } catch (failure) {
    const isEarly = failure instanceof RequestFailure && failure.code === TOO_EARLY;
    return Toast.info(I18n.t(isEarly ? 'team.lessThanThirty' : 'team.failQuitTeam'));
  }
  AppEventBus.activate('updateMyPageEvent');
  Modal.show(
    <AlertSheet
      img={require('@/res/good/sampel_success.png')}
      title={I18n.t('team.quitTeam')}
      text={I18n.t('team.quitTeamWait')}
      buttons={[{ title: I18n.t('ok') }]}
    />,
  );
});

/** Says that the leader has yet to answer. */
export const showPendingRequest = (leader: UpperUserInfo) =>
  Modal.show(
    <PersonSheet title={I18n.t('team.quitTeam')} person={leader}>
      <Text style={styles.status}>{I18n.t('team.awaitConfirm')}</Text>
    </PersonSheet>,
  );

const styles = StyleSheet.create({
  status: {
    ...Styles.size_12,
    alignSelf: 'center',
    marginBottom: 20,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 4,
    color: '#0056AC',
    backgroundColor: '#E6F5FB',
  },
});
