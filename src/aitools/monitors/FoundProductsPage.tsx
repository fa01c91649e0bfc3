/*
 * Lists the products a monitor has found, below the rule it searches by. The monitor comes whole
 * from the route, so the rule can be shown without a request of its own. The chosen tab is the
 * only state, and it sets both the order asked of the server and the tab that is marked.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { asRecord } from '@/app/tools/untrusted';
import { ProductRowPlaceholders } from '@/products/card/ProductRowPlaceholders';
import { EmptyState } from '@/ui/lists/EmptyState';
import { PinnedList } from '@/ui/lists/PinnedList';
import { NavBar } from '@/ui/NavBar';
import { SectionCard } from '@/ui/SectionCard';
import { Styles } from '@/ui/Styles';
import { type ChosenTab, FilterTabs } from '@/ui/tabs/FilterTabs';
import { MonitorApi } from '../MonitorApi';
import type { MonitorGoods, ProductMonitor } from '../records';
import { FoundProductRow } from './FoundProductRow';
import { MonitorRuleText } from './MonitorRuleText';

/** The numbers of the orders. */
const Sort = { price: 3, newest: 4 } as const;

/** The products that a monitor has found. */
export class FoundProductsPage extends Component<PageProps<'FoundProductsPage'>, ChosenTab> {
  /**
   * Starts with the highest price first.
   */
  state: ChosenTab = { id: Sort.price, ascending: false };
  private monitor = asRecord(this.props.route.params?.data);

  render() {
    // Without a monitor id there is nothing to ask for, so the empty state takes the list's place
    // and no request is made.
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('monitor.monitorDetail')} hideBottomLine />
        {this.monitor?.id ? this._renderProducts(this.monitor) : <EmptyState />}
      </View>
    );
  }

  _renderProducts(monitor: ProductMonitor) {
    // The state's `id` is the number of an order. It is renamed here to keep it apart from the
    // monitor's id, which goes into the same request.
    const { id: sort, ascending } = this.state;
    // `query` spells out the order, such as "3 false" at the start, and so changes with each new
    // choice. `api` can't show that, being a new function on every render. The server takes the
    // direction as 1 for ascending and 2 for descending.
    return (
      <PinnedList
        header={
          <SectionCard title={I18n.t('monitor.monitorSetting')} style={styles.rule}>
            <MonitorRuleText monitor={monitor} />
          </SectionCard>
        }
        pinned={<FilterTabs tabs={tabs()} chosen={this.state} onChoose={(tab) => this.setState(tab)} />}
        query={`${sort} ${ascending}`}
        api={(query: PageQuery) => MonitorApi.products({ ...query, id: monitor.id, sort, sortType: ascending ? 1 : 2 })}
        emptyKind="nothing_yet"
        placeholder={<ProductRowPlaceholders />}
        renderItem={renderProduct}
      />
    );
  }
}

/**
 * A function rather than a constant, so that the names are translated at each render and not once
 * at loading.
 */
const tabs = () => [
  { id: Sort.price, name: I18n.t('price'), showSort: true },
  { id: Sort.newest, name: I18n.t('monitor.newProduct'), turns: true },
];

/**
 * Kept outside the class so that the list gets the same function at every render.
 */
const renderProduct = ({ item }: { item: MonitorGoods }) => <FoundProductRow product={item} />;

const styles = StyleSheet.create({
  rule: { marginTop: 0, marginBottom: 8 },
});
