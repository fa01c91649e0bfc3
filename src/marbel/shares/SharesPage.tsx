/*
 * Lists a Marbel's members with their shares, below a row for the base share. Tab, order and
 * search live in the state and together form the list's `query`; `_load` decides from them whether
 * a tab, a search or nothing at all is loaded. Every request for members goes through `_ask`,
 * which adds the order. The base share is changed in a sheet, which `_changeBase` shows on the
 * overlay that `render` hosts.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { CountedTabs } from '@/app/requests/CountedTabs';
import type { PageQuery } from '@/app/requests/Pager';
import { FIRST_ORDER, type Order, sortedBy } from '@/team/order';
import type { LowerUserInfo } from '@/team/records';
import { MemberPlaceholders } from '@/team/views/MemberPlaceholders';
import { SortChips } from '@/team/views/SortChips';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { MenuRow } from '@/ui/display/MenuRow';
import { PinnedList } from '@/ui/lists/PinnedList';
import { NavBar } from '@/ui/NavBar';
import { Overlay } from '@/ui/overlays/Overlay';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import { RuleButton } from '@/ui/rules/RuleButton';
import { Styles } from '@/ui/Styles';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { MarbelApi } from '../MarbelApi';
import { SearchRow } from '../SearchRow';
import { commissionRules } from './commissionRules';
import { ShareCard } from './ShareCard';
import { askForShare } from './ShareSheet';
import { baseShare, saveBaseShare } from './saveShare';

type State = {
  /** All members, or those who have a share. */
  tab: number;
  /**
   * Also holds during a search, where the chips to change it aren't shown.
   */
  order: Order;
  /** Set while the user searches; `name` from when they have submitted one. */
  search?: { name?: string };
};

/**
 * The answer while the search is open and no name has been submitted: an empty result without a
 * request.
 */
const NOBODY = { list: [], totalPage: 0 };

/** What a Marbel's members get of the exclusive commission. */
@observer
export class SharesPage extends Component<PageProps<'SharesPage'>, State> {
  state: State = { tab: 0, order: FIRST_ORDER };
  /**
   * Tab 0 asks for `lowerType` 1 and tab 1 for 2. `_ask` is assigned further down in the class, so
   * it has to be looked up inside a function, at the time of the call.
   */
  private tabs = new CountedTabs((tab, query: PageQuery) => this._ask({ ...query, lowerType: tab + 1 }));
  /**
   * One overlay for the life of the page: `_changeBase` shows the sheet on it, and `OverlayHost`
   * draws it after the list.
   */
  private sheet = new Overlay();

  render() {
    const { tab, order, search } = this.state;
    // Compared with undefined because an empty name counts as submitted. While this holds, neither
    // the placeholders nor the note about an empty list appear, as nothing has been looked for
    // yet.
    const waitsForName = search && search.name === undefined;
    // In the JSON of `query`, no search becomes null, an open one {} and a submitted one
    // {"name":"abc"}, so the three states never give the same text.
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('marbel.tollanDivision')} renderRight={<RuleButton rules={commissionRules()} />} />
        <PinnedList
          navigation={this.props.navigation}
          header={
            <View style={styles.base}>
              <MenuRow
                title={I18n.t('marbel.settingDivision')}
                note={I18n.t('marbel.divisionDetail')}
                value={`${baseShare()}%`}
                onPress={this._changeBase}
              />
            </View>
          }
          pinned={search ? this._renderSearch() : this._renderChoices()}
          query={JSON.stringify([tab, order, search])}
          api={this._load}
          keyOf="userId"
          emptyKind="no_affiliate"
          placeholder={waitsForName ? <View /> : <MemberPlaceholders />}
          {...(waitsForName && { ListEmptyComponent: null })}
          renderItem={this._renderMember}
        />
        <OverlayHost overlay={this.sheet} />
      </View>
    );
  }

  /**
   * Opening the search also goes back to tab 0. The search covers all members, and after
   * cancelling the user finds the list of all of them again.
   */
  _renderChoices() {
    const { tab, order } = this.state;
    return (
      <View style={styles.choices}>
        <View style={Styles.row}>
          <TabStrip
            plain
            tabs={this.tabs.withCounts([I18n.t('all'), I18n.t('marbel.excludeTollan')])}
            selected={tab}
            onPress={(tab) => this.setState({ tab })}
            style={styles.tabs}
          />
          <UIButtonWithImage
            source={require('@/res/home/homePage/search.png')}
            label={I18n.t('marbel.searchUsername')}
            btnStyle={styles.search}
            onPress={() => this.setState({ tab: 0, search: {} })}
          />
        </View>
        <SortChips
          columns={[I18n.t('team.teamMember'), I18n.t('marbel.gmvTeam'), I18n.t('marbel.teamSales')]}
          order={order}
          onSort={(order) => this.setState({ order })}
        />
      </View>
    );
  }

  /**
   * Takes the place of the tabs and chips. Cancelling removes `search` entirely; setting it to {}
   * would leave the page waiting for a name.
   */
  _renderSearch = () => (
    <SearchRow
      searchesWhenLeft
      placeholder={I18n.t('marbel.searchUsername')}
      onSearch={(name) => this.setState({ search: { name } })}
      onCancel={() => this.setState({ search: undefined })}
      style={styles.searchRow}
    />
  );

  _load = async (query: PageQuery) => {
    const { tab, search } = this.state;
    // Only lists without a search go through `tabs`, so a search never feeds the counts shown on
    // the tabs.
    if (!search) return this.tabs.load(tab, query);
    if (search.name === undefined) return NOBODY;
    // `lowerType` 1 is the same as on the first tab. An empty name becomes undefined, which asks
    // for the members without a name to match.
    return this._ask({ ...query, lowerType: 1, tiktokUserName: search.name || undefined });
  };

  /**
   * The order is spread last, so it wins over fields of the same name in `query`.
   */
  _ask = (query: PageQuery & { lowerType: number; tiktokUserName?: string }) =>
    MarbelApi.listShares({ ...query, ...sortedBy(this.state.order) });

  /**
   * No `base` is passed, so the sheet compares with 0 and accepts anything from 30 to 99, even a
   * share below the present one.
   */
  _changeBase = () =>
    askForShare(this.sheet, {
      title: I18n.t('marbel.changeDefaltPct'),
      share: baseShare(),
      explanation: I18n.t('marbel.changeDefaltPctDesc'),
      // The sheet calls this only after its own check, so the text is a number within those
      // limits.
      onConfirm: (share) => saveBaseShare(this.props.navigation, Number(share)),
    });

  /** The list reuses its views, but what is typed for one member is nobody else's. */
  _renderMember = ({ item }: { item: LowerUserInfo }) => (
    <ShareCard
      key={item.userId}
      member={item}
      page={this.props.navigation}
      onPress={() => NavigationService.navigate('MarbelMemberPage', { item, showQuitTeam: true })}
    />
  );
}

/**
 * With a basis of 0 and room to grow, the tabs take the width that the search button leaves.
 */
const styles = StyleSheet.create({
  base: { marginVertical: 8, backgroundColor: Colors.white },
  choices: { backgroundColor: Colors.white },
  tabs: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  search: { width: 44, height: 44 },
  searchRow: { paddingVertical: 4 },
});
