/*
 * Lists the banks with a search field above and a button below that confirms the choice. Typing
 * stores the name and refreshes the list, which calls `_load` to ask the server and turn the
 * answer into rows. A tap on a bank only marks it. `_finish` then leaves the page and hands the
 * marked bank to the `updateBankInfo` function that came with the route.
 */
import { Component, createRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { onlyLatest } from '@/app/requests/onlyLatest';
import type { PageQuery } from '@/app/requests/Pager';
import { asFunction } from '@/app/tools/untrusted';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { SearchField } from '@/ui/forms/SearchField';
import { PagedList } from '@/ui/lists/PagedList';
import { NavBar } from '@/ui/NavBar';
import { PageFoot } from '@/ui/PageFoot';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { BankEntry } from '../records';
import { WalletApi } from '../WalletApi';
import { accountKinds } from './accountKinds';
import { BankPlaceholders } from './BankPlaceholders';
import { BankRow } from './BankRow';
import { type BankListRow, bankRows, HOT } from './bankRows';

/** More than there are banks: they all come at once. */
const ALL = 500;

/**
 * A search doesn't clear `chosen`: the bank stays marked, and the button enabled, even while the
 * list doesn't show it.
 */
type State = { name: string; chosen?: BankEntry };

/** All banks of the country. The user chooses theirs. */
export class BankListPage extends Component<PageProps<'BankListPage'>, State> {
  state: State = { name: '' };
  private list = createRef<PagedList<BankListRow>>();
  private listBanks = onlyLatest(WalletApi.listBanks);
  /**
   * The last rows that weren't empty. They can stay out of the state because the list gets them as
   * the result of `_load`.
   */
  private rows: BankListRow[] = [];
  /**
   * Is never set back, so the popular banks don't return above the list when the field is emptied
   * again.
   */
  private hasSearched = false;

  render() {
    const { name, chosen } = this.state;
    return (
      <View style={styles.page}>
        <NavBar title={I18n.t('myIncome.selectBank')} hideBottomLine />
        <SearchField
          placeholder={I18n.t('myIncome.searchBankByName')}
          returnKeyType="done"
          value={name}
          onChangeText={this._search}
          onSubmitEditing={this._refresh}
          style={styles.search}
        />
        <PagedList
          ref={this.list}
          api={this._load}
          pageSize={ALL}
          placeholder={<BankPlaceholders />}
          extraData={chosen}
          getItemType={(row) => typeof row}
          keyboardShouldPersistTaps="handled"
          renderItem={this._renderRow}
        />
        <PageFoot>
          <MainButton title={I18n.t('myIncome.select')} disabled={!chosen} onPress={this._finish} />
        </PageFoot>
      </View>
    );
  }

  _renderRow = ({ item: row }: { item: BankListRow }) => {
    // Must come before the test for strings: `HOT` is a string too and would otherwise be drawn as
    // an ordinary heading.
    if (row === HOT) return <Image source={require('@/res/my/withdraw/hot.png')} style={styles.hot} />;
    if (typeof row === 'string') return <Text style={styles.initial}>{row}</Text>;
    const isChosen = row.id === this.state.chosen?.id;
    return <BankRow bank={row} kind={accountKinds.bank} chosen={isChosen} onPress={this._choose} />;
  };

  _choose = (chosen: BankEntry) => this.setState({ chosen });

  _search = (name: string) => {
    this.hasSearched = true;
    // The refresh waits for the new state, since `_load` reads the name from there and would
    // otherwise search for the previous one.
    this.setState({ name }, this._refresh);
  };

  _refresh = () => this.list.current?.refresh();

  /** A search that finds nothing leaves the list as it is. */
  _load = async ({ page, limit }: PageQuery) => {
    // An empty field sends no name at all instead of an empty one.
    const answer = await this.listBanks({ type: 1, page, limit, name: this.state.name || undefined });
    const banks = answer?.list ?? [];
    // If "mer" finds banks and "merx" none, the rows for "mer" are returned again.
    if (banks.length > 0) this.rows = bankRows(banks, !this.hasSearched);
    return { list: this.rows, totalPage: 1 };
  };

  _finish = () => {
    const { navigation, route } = this.props;
    if (!navigation.isFocused()) return; // the second of two quick taps
    // Going back takes the focus from this page, which is what stops a second tap above. The cast
    // holds because the button is disabled until a bank is chosen.
    NavigationService.goBack();
    asFunction(route.params?.updateBankInfo)?.(this.state.chosen as BankEntry);
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  search: { marginHorizontal: 16, marginVertical: 8 },
  hot: { marginLeft: 16, marginTop: 8 },
  initial: { ...Styles.size_12, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 4, fontWeight: '700' },
});
