/*
 * Puts the user's bonus above two tabs of invited friends, the unfinished ones and all of them.
 * The amounts come from the shared UserModel, the friends from TeamApi page by page. Refreshing
 * either list also updates the user's info, so the card above keeps pace with the rows. The
 * loaders and row renderers are constants outside the component, which gives each list the same
 * functions at every render.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { countrySetting } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';
import type { PageQuery } from '@/app/requests/Pager';
import { updateUserInfo } from '@/app/session/refreshUser';
import { UserModel } from '@/app/session/UserModel';
import { day0 } from '@/app/tools/dates';
import { moneyText, sumOf } from '@/app/tools/money';
import { FigureView } from '@/income/FigureView';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { PagedList } from '@/ui/lists/PagedList';
import { RowPlaceholders } from '@/ui/lists/RowPlaceholders';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ScrollTab } from '@/ui/tabs/ScrollTab';
import type { InvitedUser } from '../records';
import { TeamApi } from '../TeamApi';
import { FriendRow } from './FriendRow';

/** What the user earns by friends who have come by invitation, and how far these are. */
export const InviteBonusPage = () => (
  <View style={styles.page}>
    <NavBar title={I18n.t('invite.inviteFriend')} />
    <Bonus />
    <Text style={styles.updated}>
      {I18n.t('invite.updated')}: {day0()}
    </Text>
    <ScrollTab
      titles={[I18n.t('invite.unfinished'), I18n.t('invite.totalInvite')]}
      renderPage={(index) => (
        <PagedList
          api={index === 0 ? loadUnfinished : loadAll}
          renderItem={index === 0 ? renderUnfinished : renderFriend}
          emptyKind="no_invite"
          placeholder={<RowPlaceholders />}
          onRefresh={updateUserInfo}
        />
      )}
    />
  </View>
);

/**
 * Status 0 is the one FriendRow shows as in progress. The filter and the order follow the spread,
 * so they win over whatever the query holds. Highest estimated amount first.
 */
const loadUnfinished = (query: PageQuery) =>
  TeamApi.listInvited({ ...query, salesTaskStatus: 0, order: 'desc', sidx: 'team_coin_estimated_to_upper_total' });

/**
 * No status here, so finished and failed friends come too, the latest first.
 */
const loadAll = (query: PageQuery) => TeamApi.listInvited({ ...query, order: 'desc', sidx: 'create_time' });

/**
 * Unfinished friends show their amounts, as their state would be the same on every row.
 */
const renderUnfinished = ({ item }: { item: InvitedUser }) => <FriendRow friend={item} showsSales />;
const renderFriend = ({ item }: { item: InvitedUser }) => <FriendRow friend={item} />;

/**
 * An observer of its own, so a change in the user's info redraws the card without the tabs and
 * lists.
 */
const Bonus = observer(() => {
  // The first figure includes what is already earned: with 30000 actual and 20000 estimated it
  // shows 50000, and the second shows 30000. The two must not be added up.
  const { lowerCoinActual, lowerCoinEstimated } = UserModel.userInfo;
  // The country's reward, filled into both explanations.
  const name = countrySetting('inviteReward');
  return (
    <View style={styles.card}>
      <FigureView
        title={I18n.t('invite.estimatedBonus')}
        explanation={I18n.t('invite.unCompletedTask', { name })}
        value={moneyText(sumOf(lowerCoinActual, lowerCoinEstimated))}
        style={styles.figure}
      />
      <FigureView
        title={I18n.t('invite.withdrawable')}
        explanation={I18n.t('invite.completedTask', { name })}
        value={moneyText(lowerCoinActual)}
        style={styles.figure}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  card: {
    flexDirection: 'row',
    gap: 12,
    margin: 16,
    marginBottom: 8,
    padding: 16,
    borderRadius: 12,
    ...gradient('linear-gradient(110deg, #FFF0F3, #FFD9E1)'),
  },
  figure: { flex: 1 },
  updated: { ...Styles.size_10, marginHorizontal: 16, textAlign: 'right', color: Colors.gray_999 },
});
