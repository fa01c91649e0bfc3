/*
 * Shows the campaigns as a paged list below a picture header, with pinned tabs for status, order
 * and filter. All choices live in the page's state, and _choice turns them into the one query that
 * the list is loaded with. The order menu and the filter sheet lie above the list and write back
 * into that state. The scroll offset is shared by the list and the bar on top, which fades in as
 * the header moves away.
 */
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { asNumber } from '@/app/tools/untrusted';
import { isActive } from '@/ui/forms/ranges';
import { headerSize } from '@/ui/insets';
import { Look, lookOf } from '@/ui/Look';
import { PinnedList } from '@/ui/lists/PinnedList';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { Overlay } from '@/ui/overlays/Overlay';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import type { ChosenTab } from '@/ui/tabs/FilterTabs';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { CampaignApi } from '../CampaignApi';
import { CampaignPlaceholders } from '../CampaignPlaceholders';
import { openRewardDescription } from '../openRewardDescription';
import type { Task } from '../records';
import { CampaignCard } from './CampaignCard';
import { CampaignFilterSheet } from './CampaignFilterSheet';
import { type CampaignFilter, filterQuery, NO_FILTER } from './campaignFilter';
import { ListBar } from './ListBar';
import { ListHeader } from './ListHeader';
import { OrderMenu } from './OrderMenu';
import { FIRST_TAB, firstOrders } from './orders';
import { SortRow } from './SortRow';

type State = {
  /** 0 open campaigns, 1 announced ones. */
  status: number;
  /**
   * The pressed order tab and its direction. For the first tab the field to sort by comes from
   * firstOrder instead.
   */
  tab: ChosenTab;
  /** The order that the first tab stands for. */
  firstOrder: number;
  filter: CampaignFilter;
  /** Where the first tab's orders hang while they are open. */
  choicesAt?: number;
};

/**
 * Also restored when the status changes. The filter and the first tab's order survive that.
 */
const BEGINNING: ChosenTab = { id: FIRST_TAB, ascending: false };

/** All campaigns, to be sorted and narrowed down. */
export class CampaignListPage extends Component<PageProps<'CampaignListPage'>, State> {
  /**
   * Gives the safe area's insets, from which render works out how far below the top the tabs are
   * pinned.
   */
  static contextType = SafeAreaInsetsContext;
  /**
   * The route's tabIndex comes from outside: whatever doesn't read as 1, a missing one included,
   * opens the first list.
   */
  state: State = {
    status: asNumber(this.props.route.params?.tabIndex) === 1 ? 1 : 0,
    tab: BEGINNING,
    firstOrder: FIRST_TAB,
    filter: NO_FILTER,
  };
  private scrolled = new ScrollOffset();
  private sortRow = createRef<View>();
  /** What was typed there stays while a link shows another page. */
  private filterSheet = new Overlay();

  render() {
    const { firstOrder, choicesAt } = this.state;
    // Serialized, the choice is the same text as long as its values are, so a render that only
    // opens the menu passes an unchanged query although the objects and the api function are new.
    // In the request the page's own query is spread last and wins over a key of the same name.
    const choice = this._choice();
    // choicesAt is compared with undefined because 0 would be a valid position. While it is set,
    // the page behind the menu is hidden from screen readers.
    return (
      <Look.Provider value={lookOf(true)}>
        <View style={styles.page} collapsable={false} aria-hidden={choicesAt !== undefined}>
          <PinnedList
            navigation={this.props.navigation}
            header={<ListHeader onLearnMore={() => openRewardDescription(this.props.navigation)} />}
            pinned={this._renderPinned()}
            pinnedAt={headerSize(this.context as EdgeInsets).height}
            query={JSON.stringify(choice)}
            scrolled={this.scrolled}
            api={(query: PageQuery) => CampaignApi.list({ ...choice, ...query })}
            pageSize={10}
            placeholder={<CampaignPlaceholders />}
            emptyKind="no_task"
            renderItem={renderCampaign}
          />
          <ListBar scrolled={this.scrolled.value} />
        </View>
        {choicesAt !== undefined && (
          <OrderMenu
            top={choicesAt}
            choices={firstOrders.map(({ id, name }) => ({ id, name: I18n.t(name) }))}
            chosen={firstOrder}
            onChoose={(firstOrder) => this.setState({ firstOrder, choicesAt: undefined })}
            onClose={() => this.setState({ choicesAt: undefined })}
          />
        )}
        <OverlayHost overlay={this.filterSheet} />
      </Look.Provider>
    );
  }

  _renderPinned() {
    const { status, tab, firstOrder, filter } = this.state;
    return (
      <View style={styles.pinned}>
        <TabStrip
          plain
          tabs={[I18n.t('mission.mendaftar'), I18n.t('mission.notification')]}
          selected={status}
          onPress={(status) => this.setState({ status, tab: BEGINNING })}
        />
        <View ref={this.sortRow} collapsable={false}>
          <SortRow
            chosen={tab}
            firstOrder={firstOrder}
            isFiltered={isActive(filter)}
            onSort={this._sort}
            onFilter={this._chooseFilter}
          />
        </View>
      </View>
    );
  }

  _choice() {
    const { status, tab, firstOrder, filter } = this.state;
    // The first tab stands for whichever order was last chosen in its menu; the other tabs' ids
    // are order fields themselves. The page thus begins with the field FIRST_TAB and the type '2',
    // which stands for descending.
    const orderField = tab.id === FIRST_TAB ? firstOrder : tab.id;
    return { orderField, orderType: tab.ascending ? '1' : '2', status, ...filterQuery(filter) } as const;
  }

  /**
   * The tab is selected at once, whichever it is. The first one also opens its menu, and closing
   * that without a choice leaves the tab selected with its former order.
   */
  _sort = (tab: ChosenTab) => {
    this.setState({ tab });
    if (tab.id !== FIRST_TAB) return;
    // Measured at each press, since the row moves with the list until it is pinned. The answer
    // comes later through the callback: a row at 200.5 with a height of 44 puts the menu at 244.
    // The wrapper is marked as not collapsable because Android may otherwise drop the native view
    // that is to be measured.
    this.sortRow.current?.measureInWindow((_x, y, _width, height) =>
      this.setState({ choicesAt: Math.floor(y + height) }),
    );
  };

  /** A tap beside the sheet would lose what was typed there. */
  _chooseFilter = () => {
    // The sheet gets the filter as it is at this press and reports back once, when it is
    // confirmed.
    const onChange = (filter: CampaignFilter) => this.setState({ filter });
    this.filterSheet.show(<CampaignFilterSheet filter={this.state.filter} onChange={onChange} />, {
      enableBackgroundTouchClose: false,
    });
  };
}

/**
 * Stands outside the class so that the list gets the same function at every render.
 */
const renderCampaign = ({ item }: { item: Task }) => <CampaignCard task={item} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#0A0A0A' },
  pinned: { backgroundColor: '#0A0A0A' },
});
