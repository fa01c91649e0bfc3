import { StyleSheet, View } from 'react-native';
import { AppEventBus } from '@/app/events/AppEventBus';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { fillIn } from '@/app/tools/texts';
import type { LowerUserInfo } from '@/team/records';
import { TeamApi } from '@/team/TeamApi';
import { MenuRow } from '@/ui/display/MenuRow';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';

type Home = 'TollanPage' | 'PartnerInfoPage' | 'MarbelPage';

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

const remove = oneAtATime(async ({ userId }: LowerUserInfo, page: Page, home?: Home) => {
  try {
    await LoadingToast.during(TeamApi.removeMember({ lowerUserId: userId }));
  } catch {
    return Toast.info(I18n.t('team.failRemoveTeam'));
  }
  Toast.info(I18n.t('team.successRemoveTeam'));
  AppEventBus.activate('refreshTollanEvent');
  if (!page.isFocused()) return;
  NavigationService.goBack(); // or this page would lie below a home that wasn't open yet
  if (home) NavigationService.returnTo(home);
});

const styles = StyleSheet.create({
  menu: { marginHorizontal: -16 },
});
