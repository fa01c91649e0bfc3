/*
 * Shows how many members the team has and the pictures of the first ones, or an invitation when
 * there are none. Before the members arrive, the count in the user's info stands in for the
 * answer, so the row already has its likely size.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import type { CountedPage } from '@/app/requests/Pager';
import { isTopRole, openTeamHome } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';
import { sumOf } from '@/app/tools/money';
import type { LowerUserInfo } from '@/team/records';
import { shareMyCode } from '@/team/shareMyCode';
import { PillButton } from '@/ui/buttons/PillButton';
import { AvatarRow } from '@/ui/display/AvatarRow';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { Invitation } from './Invitation';

/** How many members are shown. */
const MOST = 10;

type Props = {
  /** Unknown until the server answers. */
  members?: CountedPage<LowerUserInfo>;
  page: Page;
};

/** The members of the user's team. Until they are known, places are kept for them. */
export function MemberSide({ members, page }: Props) {
  const { text } = useContext(Look);
  // The user's own count is also used when the members came without a total.
  const count = sumOf(members?.totalCount ?? UserModel.userInfo.lowerCount);
  // Empty strings hold the places. With a count of 13 and no answer yet there are ten of them, and
  // the rest is shown as 3+. Once the members are there, their list alone decides: an empty one
  // leads to the invitation, whatever the count says.
  const heads = members ? (members.list ?? []).map(({ userHead }) => userHead) : Array(Math.min(count, MOST)).fill('');
  if (heads.length === 0)
    return (
      <Invitation
        title={I18n.t('my.noWenlo')}
        text={I18n.t('my.inviteWenlo')}
        button={I18n.t('my.inviteNow')}
        onPress={() => shareMyCode(page)}
      />
    );
  return (
    <View style={styles.members}>
      <View style={Styles.between}>
        <Text style={{ color: text }}>
          {I18n.t(isTopRole() ? 'my.tollan' : 'my.wenlo')}: {count}
        </Text>
        <PillButton title={I18n.t('my.lookTim')} outlined onPress={openTeamHome} />
      </View>
      <AvatarRow heads={heads.slice(0, MOST)} more={count > MOST && `${count - MOST}+`} />
    </View>
  );
}

const styles = StyleSheet.create({
  members: { gap: 8 },
});
