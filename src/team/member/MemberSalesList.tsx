/*
 * Lists a member's sales under a header from the page, with pinned controls for product or brand,
 * sort order and period. Tab and order are its own state, while the period belongs to the page and
 * comes in through `query` and `load`. All three are joined into one string for `PinnedList`,
 * whose requests go through `_load`. The first page of an all-time list also decides whether the
 * choices are shown at all.
 */
import { Component, createRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { onNewDay } from '@/app/navigation/onNewDay';
import type { CountedPage, PageQuery } from '@/app/requests/Pager';
import { ProductRowPlaceholders } from '@/products/card/ProductRowPlaceholders';
import { Colors } from '@/ui/Colors';
import { PinnedList } from '@/ui/lists/PinnedList';
import { Styles } from '@/ui/Styles';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { FIRST_ORDER, type Order, sortedBy } from '../order';
import type { MemberSalesRow } from '../records';
import type { SalesQuery } from '../TeamApi';
import { SortChips } from '../views/SortChips';
import { BrandItemView } from './BrandItemView';
import { ProductItemView } from './ProductItemView';

type Props = {
  header: ReactElement;
  /** Names the period that the sales are of, and lets the user choose another one. */
  periodButton: ReactElement;
  /** What else the sales depend on. When it changes, they load anew. */
  query: string;
  /** Whether they are all that the member ever sold. If that is nothing, there is nothing to choose either. */
  isEver?: boolean;
  /**
   * Gets the page query together with the sort and type fields; the caller adds the member and the
   * period.
   */
  load: (query: SalesQuery) => Promise<CountedPage<MemberSalesRow>>;
  /** Loads what else the page shows. */
  onRefresh?: () => void;
};

/**
 * `neverSold` is what the latest all-time first page said, so it holds for the tab that page was
 * loaded with.
 */
type State = { tab: number; order: Order; neverSold: boolean };

/** What a member has sold, by product or by brand, below all else that a page tells of them. */
export class MemberSalesList extends Component<Props, State> {
  state: State = { tab: 0, order: FIRST_ORDER, neverSold: false };
  private list = createRef<PinnedList<MemberSalesRow>>();
  private stopListening?: () => void;

  componentDidMount() {
    // The list is looked up through the ref when the day changes, and `?.` covers the time when
    // none is mounted.
    this.stopListening = onNewDay(() => this.list.current?.renew());
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { header, query, onRefresh } = this.props;
    const { tab, order } = this.state;
    return (
      <PinnedList
        ref={this.list}
        header={header}
        pinned={this._renderChoices()}
        query={JSON.stringify([tab, order, query])}
        api={this._load}
        onRefresh={onRefresh}
        keyOf="goodsId"
        emptyKind="no_affiliate"
        placeholder={<ProductRowPlaceholders />}
        renderItem={tab === 0 ? renderProduct : renderBrand}
      />
    );
  }

  _renderChoices() {
    const { tab, order, neverSold } = this.state;
    const { isEver, periodButton } = this.props;
    // `neverSold` counts only together with `isEver`: an old true value must not hide the period
    // button while a shorter period is shown. The tabs stay in either case.
    const hasChoice = !(isEver && neverSold);
    return (
      <View style={styles.choices}>
        <View style={styles.line}>
          <TabStrip
            plain
            tabs={[I18n.t('team.productData'), I18n.t('team.brandData')]}
            selected={tab}
            onPress={(tab) => this.setState({ tab })}
            style={styles.tabs}
          />
          {hasChoice && periodButton}
        </View>
        {hasChoice && (
          <SortChips
            columns={[I18n.t('team.estIncome'), I18n.t('team.productSales')]}
            order={order}
            onSort={(order) => this.setState({ order })}
          />
        )}
      </View>
    );
  }

  /**
   * Tab and order are read from the state at the time of the call, not parsed back from the query
   * string.
   */
  _load = async (query: PageQuery) => {
    const { tab, order } = this.state;
    const { load, isEver } = this.props;
    // With the first tab and `FIRST_ORDER`, column 0 descending, this sends `sort: 1`, `sortType:
    // 2` and `type: 2`. The brand tab sends `type: 1`.
    const answer = await load({ ...query, ...sortedBy(order), type: tab === 0 ? 2 : 1 });
    // Later pages are ignored, since an empty one would say nothing about the pages before it. A
    // missing answer or list counts as nothing sold.
    if (isEver && query.page === 1) this.setState({ neverSold: !answer?.list?.length });
    return answer;
  };
}

/**
 * Both row renderers stand outside the class, so they keep the same identity from one render to
 * the next.
 */
const renderProduct = ({ item }: { item: MemberSalesRow }) => (
  <View style={styles.row}>
    <ProductItemView sales={item} />
  </View>
);

const renderBrand = ({ item }: { item: MemberSalesRow }) => (
  <View style={styles.row}>
    <BrandItemView sales={item} />
  </View>
);

const styles = StyleSheet.create({
  choices: { backgroundColor: Colors.white },
  line: { ...Styles.row, gap: 8, paddingRight: 12 },
  tabs: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  row: { marginTop: 8, marginHorizontal: 12 },
});
