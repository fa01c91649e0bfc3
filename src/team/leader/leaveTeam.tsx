import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { submit } from '@/app/requests/submit';
import { parseTime } from '@/app/tools/dates';
import { fillIn } from '@/app/tools/texts';
import { IncomeApi } from '@/income/IncomeApi';
import type { UpperUserInfo } from '@/team/records';
import { TeamApi } from '@/team/TeamApi';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Toast } from '@/ui/overlays/Toast';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { PersonSheet } from './PersonSheet';

/** So long a member has to stay. */
const DAYS = 3;
const TOO_EARLY = 110502;

/** Asks whether the user really wants to leave the team, unless they have only just joined it. */
export const askToLeave = (leader: UpperUserInfo, page: Page) =>
  askFirst(page, IncomeApi.getFigures({ filterType: 0 }), (team) => {
    // Without an answer the user may go on: the server checks it too.
    if (parseTime(team?.bindTime).add(DAYS, 'day').isAfter(dayjs())) return Toast.info(I18n.t('team.lessThanThirty'));
    PageOverlay.show(
      <PersonSheet
        title={I18n.t('team.quitTeam')}
        text={fillIn(I18n.t('team.needEnoughSevenDay'), leader.userName)}
        person={leader}
        foot={<SheetButton title={I18n.t('team.agreed')} onPress={() => leave(leader, page)} />}
      />,
    );
  });

/** Asks the leader to let the user go. */
const leave = ({ userId }: UpperUserInfo, page: Page) =>
  submit(page, {
    name: 'leave team',
    send: TeamApi.askToLeave,
    hasArrived: async () => (await TeamApi.getLeader({ upperUserId: userId }))?.unbindStatus === 1,
    success: I18n.t('team.quitTeamWait'),
    showSuccess: () =>
      showAlert({
        img: require('@/res/good/sampel_success.png'),
        title: I18n.t('team.quitTeam'),
        text: I18n.t('team.quitTeamWait'),
        buttons: [{ title: I18n.t('ok') }],
      }),
    refusal: ({ code }) => I18n.t(code === TOO_EARLY ? 'team.lessThanThirty' : 'team.failQuitTeam'),
  });

/** Says that the leader has yet to answer. */
export const showPendingRequest = (leader: UpperUserInfo) =>
  PageOverlay.show(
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
