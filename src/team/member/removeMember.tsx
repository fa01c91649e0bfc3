/*
 * Takes a leader from the member menu through a confirmation to the removal itself. Member, page
 * and team are passed down from step to step, so nothing is stored here. The last step hands
 * `submit` the request together with a check against the team list, the event that tells of the
 * change, and what to show on success or refusal.
 */
import { StyleSheet, View } from 'react-native';
import { AppEventBus } from '@/app/events/AppEventBus';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { ReplaceablePage } from '@/app/navigation/Routes';
import type { CountedPage } from '@/app/requests/Pager';
import { submit } from '@/app/requests/submit';
import { wholeList } from '@/app/requests/wholeList';
import { fillIn } from '@/app/tools/texts';
import { FIRST_ORDER, sortedBy } from '@/team/order';
import type { LowerUserInfo } from '@/team/records';
import { type MembersQuery, TeamApi } from '@/team/TeamApi';
import { MenuRow } from '@/ui/display/MenuRow';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Toast } from '@/ui/overlays/Toast';

type Home = 'TollanHomePage' | 'DervanHomePage' | 'MarbelHomePage';

/** Where a leader's members are listed. */
type Team = { listMembers: (query: MembersQuery) => Promise<CountedPage<LowerUserInfo>>; home?: Home };

/** What a leader can do with a member. The `home` shows the team without them afterwards; else the page before does. */
export const showMemberMenu = (member: LowerUserInfo, page: ReplaceablePage, team: Team) =>
  showAlert({
    children: (
      <View style={styles.menu}>
        <MenuRow
          icon={require('@/res/aiTools/delete.png')}
          title={I18n.t('team.removeMember')}
          onPress={() => askToRemove(member, page, team)}
        />
      </View>
    ),
  });

/**
 * The member's name is filled into the question, so the leader sees whom the removal concerns.
 */
const askToRemove = (member: LowerUserInfo, page: ReplaceablePage, team: Team) =>
  showAlert({
    title: I18n.t('team.removeMemberTeam'),
    text: fillIn(I18n.t('team.sureRemove'), member.userName),
    buttons: [{ title: I18n.t('team.agreed'), onPress: () => remove(member, page, team) }],
  });

/**
 * The success text is looked up once and used both for `submit` and for the toast.
 */
function remove({ userId }: LowerUserInfo, { navigation, route }: ReplaceablePage, { listMembers, home }: Team) {
  const success = I18n.t('team.successRemoveTeam');
  submit(navigation, {
    name: `member ${userId}`,
    send: () => TeamApi.removeMember({ lowerUserId: userId }),
    // The removal counts as done when no row of the whole list has this `userId`; one page
    // wouldn't prove that. An empty list passes too, as it should when the last member has gone.
    hasArrived: async () => {
      const members = await wholeList((query) => listMembers({ ...query, lowerType: 0, ...sortedBy(FIRST_ORDER) }));
      return members.every((member) => member.userId !== userId);
    },
    renew: () => AppEventBus.activate('teamChanged'),
    closes: route, // or it would lie below a home that wasn't open yet
    success,
    // Without a `home` only the toast is shown here, and no page is returned to by name.
    showSuccess: () => {
      Toast.info(success);
      if (home) NavigationService.returnTo(home);
    },
    refusal: () => I18n.t('team.failRemoveTeam'),
  });
}

const styles = StyleSheet.create({
  menu: { marginHorizontal: -16 },
});
