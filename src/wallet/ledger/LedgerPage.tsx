/*
 * Joins the balance, the tabs and the paged records on one page. The chosen tab lives in the state
 * here: `LedgerHead` changes it, the list gets it as `query`, and `_load` reads it for the
 * request. Loading the first page also asks for the user info again, from which `BalanceCard`
 * takes its amounts.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { updateUserInfo } from '@/app/session/refreshUser';
import { UserModel } from '@/app/session/UserModel';
import { Colors } from '@/ui/Colors';
import { PagedList } from '@/ui/lists/PagedList';
import { RowPlaceholders } from '@/ui/lists/RowPlaceholders';
import { NavBar } from '@/ui/NavBar';
import { RuleButton } from '@/ui/rules/RuleButton';
import type { IncomeRecord } from '../records';
import { WalletApi } from '../WalletApi';
import { BalanceCard } from './BalanceCard';
import { LedgerHead } from './LedgerHead';
import { RecordRow } from './RecordRow';
import { getCashbackRules } from './rules';
import { startWithdrawal } from './startWithdrawal';

/** The wallet: how much money the user has, how it came and went, and the way to withdraw it. */
export class LedgerPage extends Component<PageProps<'LedgerPage'>, { tab: number }> {
  /**
   * Starts with the first tab, which shows all records.
   */
  state = { tab: 0 };

  render() {
    return (
      <View style={styles.page}>
        <NavBar title={I18n.t('incomeText')} renderRight={<RuleButton rules={getCashbackRules()} />} />
        <BalanceCard onWithdraw={this._withdraw} />
        <PagedList
          query={this.state.tab}
          api={this._load}
          navigation={this.props.navigation}
          header={<LedgerHead tab={this.state.tab} onChoose={(tab) => this.setState({ tab })} />}
          placeholder={<RowPlaceholders />}
          renderItem={renderRecord}
        />
      </View>
    );
  }

  /** Whatever brings new records has changed the balance, too. */
  _load = async (query: PageQuery) => {
    // The tab is read before the wait, so a switch made meanwhile doesn't alter this request. The
    // user info is asked for with page 1 only, not again while scrolling on, and it isn't awaited,
    // so the records needn't wait for it. If the records fail to load, it isn't asked for at all.
    const records = await WalletApi.listRecords({ ...query, type: this.state.tab });
    if (query.page === 1 && UserModel.isLogin) updateUserInfo();
    return records;
  };

  /**
   * An arrow function, so `this` still holds when `BalanceCard` calls it on its own.
   */
  _withdraw = () => startWithdrawal(this.props.navigation);
}

const renderRecord = ({ item }: { item: IncomeRecord }) => <RecordRow record={item} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
});
