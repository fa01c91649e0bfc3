/*
 * Breaks the cashback that is still estimated down by its sources. The head shows the total,
 * `estimatedCoin`; below it stands a row for each source whose own amount doesn't read as 0, and a
 * press opens the page that belongs to it. A source is a line of data: the text key, the field of
 * `UserInfo` that holds its amount, and what a press does. Users with a top role get two more of
 * them. If the total isn't above 0, `EmptyState` takes the place of the rows.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { isTopRole, openTeamHome } from '@/app/session/role';
import type { UserInfo } from '@/app/session/UserInfo';
import { UserModel } from '@/app/session/UserModel';
import { amountText, getPriceUnit, sumOf } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { RuleButton } from '@/ui/rules/RuleButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { getFrozenRules } from './rules';

/**
 * `amount` admits just those keys of `UserInfo` that end in `CoinEstimated`, such as
 * `salesCoinEstimated`. A misspelt field fails to compile, and so does the total `estimatedCoin`,
 * which must not be listed as a source of itself.
 */
type Source = { name: TextKey; amount: keyof UserInfo & `${string}CoinEstimated`; open: () => void };

/**
 * Called without its object from here on, so it has to work without `this`.
 */
const { navigate } = NavigationService;

/**
 * The rows appear in this order. A name must not occur twice, not even across `partnerSources`,
 * since it is the key of its row.
 */
const sources: Source[] = [
  {
    name: 'myIncome.settlementOrder',
    amount: 'salesCoinEstimated',
    open: () => navigate('AffiliateOrdersPage', { index: 1 }), // the unfinished ones
  },
  { name: 'myIncome.teamOrderBonus', amount: 'teamCoinEstimated', open: openTeamHome },
  { name: 'myIncome.inviteBonus', amount: 'lowerCoinEstimated', open: () => navigate('InviteBonusPage') },
  { name: 'myIncome.taskBonus', amount: 'taskCoinEstimated', open: () => navigate('MyCampaignsPage') },
  { name: 'myIncome.teamTaskBonus', amount: 'teamTaskCoinEstimated', open: openTeamHome },
];

/** What those who lead Tollans earn by the members of these. */
const partnerSources: Source[] = [
  { name: 'myIncome.wenloOrderBonus', amount: 'partnerSalesCoinEstimated', open: openTeamHome },
  { name: 'myIncome.wenloTaskBonus', amount: 'partnerTaskCoinEstimated', open: openTeamHome },
];

/** What the user has earned, but can't withdraw yet, and where it comes from. */
export const FrozenPage = observer(function FrozenPage() {
  const { userInfo } = UserModel;
  // The role is asked on each render, not once at loading. A top role sees up to seven rows,
  // others up to five. The spread builds a new array, so `sources` stays as it is. The filter
  // below compares the formatted text, so a row is dropped exactly when its amount would read "0".
  const shown = isTopRole() ? [...sources, ...partnerSources] : sources;
  return (
    <View style={styles.page}>
      <NavBar title={I18n.t('myIncome.cashback')} renderRight={<RuleButton rules={getFrozenRules()} />} />
      <PageScroll>
        <View style={styles.head}>
          <Text style={styles.caption}>{`${I18n.t('myIncome.estCashback')}(${getPriceUnit()})`}</Text>
          <Text style={styles.total}>{amountText(userInfo.estimatedCoin)}</Text>
        </View>
        {sumOf(userInfo.estimatedCoin) > 0 ? (
          shown
            .filter(({ amount }) => amountText(userInfo[amount]) !== '0')
            .map(({ name, amount, open }) => (
              <UIButton key={name} style={styles.source} onPress={open}>
                <Text style={styles.name}>{I18n.t(name)}</Text>
                <Text style={styles.amount}>{amountText(userInfo[amount])}</Text>
                <Image source={require('@/res/my/info_arrow.png')} />
              </UIButton>
            ))
        ) : (
          <EmptyState />
        )}
      </PageScroll>
    </View>
  );
});

/**
 * `name` takes the free width of a row, which pushes the amount and the arrow to its end.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  head: { alignItems: 'center', gap: 4, paddingVertical: 24, borderBottomWidth: 8, borderColor: '#F7F8F9' },
  caption: { ...Styles.size_12, color: Colors.gray_808080 },
  total: { ...Styles.size_32, fontWeight: '700' },
  source: {
    ...Styles.row,
    gap: 8,
    minHeight: 52,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: Colors.gray_F2F2F2,
  },
  name: { flex: 1 },
  amount: { fontWeight: '600' },
});
