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
  order: number;
  ascending: boolean;
  /** The order that the first tab stands for. */
  firstOrder: number;
  filter: CampaignFilter;
  /** Counts how often the orders began anew with the first tab. */
  restarts: number;
  /** Where the first tab's orders hang while they are open. */
  choicesAt?: number;
};

/** All campaigns, to be sorted and narrowed down. */
export class CampaignListPage extends Component<PageProps<'CampaignListPage'>, State> {
  static contextType = SafeAreaInsetsContext;
  state: State = {
    status: asNumber(this.props.route.params?.tabIndex) === 1 ? 1 : 0,
    order: FIRST_TAB,
    ascending: false,
    firstOrder: FIRST_TAB,
    filter: NO_FILTER,
    restarts: 0,
  };
  private scrolled = new ScrollOffset();
  private sortRow = createRef<View>();
  /** What was typed there stays while a link shows another page. */
  private filterSheet = new Overlay();

  render() {
    const { firstOrder, choicesAt } = this.state;
    const choice = this._choice();
    return (
      <Look.Provider value={lookOf(true)}>
        <View style={styles.page} collapsable={false} aria-hidden={choicesAt !== undefined}>
          <PinnedList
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
            onChoose={(firstOrder) => this._restart({ firstOrder })}
            onClose={() => this._restart({})} // the first tab is marked by now
          />
        )}
        <OverlayHost overlay={this.filterSheet} />
      </Look.Provider>
    );
  }

  _renderPinned() {
    const { status, firstOrder, filter, restarts } = this.state;
    return (
      <View style={styles.pinned}>
        <TabStrip
          plain
          tabs={[I18n.t('mission.mendaftar'), I18n.t('mission.notification')]}
          selected={status}
          onPress={(status) => this._restart({ status })}
        />
        <View ref={this.sortRow} collapsable={false}>
          <SortRow
            key={restarts}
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
    const { status, order, ascending, filter } = this.state;
    return { orderField: order, orderType: ascending ? '1' : '2', status, ...filterQuery(filter) } as const;
  }

  /** Begins anew with the order of the first tab. */
  _restart({ status = this.state.status, firstOrder = this.state.firstOrder }) {
    const restarts = this.state.restarts + 1;
    this.setState({ status, firstOrder, order: firstOrder, ascending: false, restarts, choicesAt: undefined });
  }

  _sort = (order: number, ascending: boolean) => {
    if (order !== FIRST_TAB) return this.setState({ order, ascending });
    this.sortRow.current?.measureInWindow((_x, y, _width, height) =>
      this.setState({ choicesAt: Math.floor(y + height) }),
    );
  };

  /** A tap beside the sheet would lose what was typed there. */
  _chooseFilter = () => {
    const onChange = (filter: CampaignFilter) => this.setState({ filter });
    this.filterSheet.show(<CampaignFilterSheet filter={this.state.filter} onChange={onChange} />, {
      enableBackgroundTouchClose: false,
    });
  };
}

const renderCampaign = ({ item }: { item: Task }) => <CampaignCard task={item} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#0A0A0A' },
  pinned: { backgroundColor: '#0A0A0A' },
});
