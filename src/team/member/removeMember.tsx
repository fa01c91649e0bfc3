import { StyleSheet, View } from 'react-native';
import { AppEventBus } from '@/app/events/AppEventBus';
import { NO_ANSWER, type RequestFailure, SESSION_ENDED } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { submit } from '@/app/requests/submit';
import { fillIn } from '@/app/tools/texts';
import type { LowerUserInfo } from '@/team/records';
import { TeamApi } from '@/team/TeamApi';
import { MenuRow } from '@/ui/display/MenuRow';
import { showAlert } from '@/ui/overlays/AlertSheet';

type Home = 'TollanHomePage' | 'DervanHomePage' | 'MarbelHomePage';

/** What a leader can do with a member. `home` shows the team without them afterwards; else the page before does. */
export const showMemberMenu = (member: LowerUserInfo, page: Page, home?: Home) =>
  showAlert({
    children: (
      <View style={styles.menu}>
        <MenuRow
          icon={require('@/res/aiTools/delete.png')}
          title={I18n.t('team.removeMember')}
          onPress={() => askToRemove(member, page, home)}
        />
      </View>
    ),
  });

const askToRemove = (member: LowerUserInfo, page: Page, home?: Home) =>
  showAlert({
    title: I18n.t('team.removeMemberTeam'),
    text: fillIn(I18n.t('team.sureRemove'), member.userName),
    buttons: [{ title: I18n.t('team.agreed'), onPress: () => remove(member, page, home) }],
  });

async function remove({ userId }: LowerUserInfo, page: Page, home?: Home) {
  const isDone = await submit(page, {
    name: `remove member ${userId}`,
    send: () => TeamApi.removeMember({ lowerUserId: userId }),
    hasArrived: () => isGone(userId),
    renew: () => AppEventBus.activate('teamChanged'),
    success: I18n.t('team.successRemoveTeam'),
    refusal: () => I18n.t('team.failRemoveTeam'),
  });
  if (!isDone || !page.isFocused()) return;
  NavigationService.goBack(); // or this page would lie below a home that wasn't open yet
  if (home) NavigationService.returnTo(home);
}

/** The server tells a leader nothing of who isn't in their team. */
const isGone = (lowerUserId: number) =>
  TeamApi.getMember({ lowerUserId }).then(
    (member) => !member,
    ({ code }: RequestFailure) => code !== NO_ANSWER && code !== SESSION_ENDED,
  );

const styles = StyleSheet.create({
  menu: { marginHorizontal: -16 },
});
