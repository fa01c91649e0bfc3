/*
 * Turns the choices of the tabs, the sample chip and the filter sheet into one search and lists
 * its products in two columns. All choices sit in the page's state; the sheets get the current
 * value and write back through callbacks that call setState. Each render builds the query from
 * that state with marketQuery, and the list gets it both as a text and inside its api function.
 * The filter sheet has its own overlay and host here, while the category and sales sheets go
 * through Modal.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { Colors } from '@/ui/Colors';
import { ChoiceSheet } from '@/ui/forms/ChoiceSheet';
import { isActive } from '@/ui/forms/ranges';
import { PagedList } from '@/ui/lists/PagedList';
import { NavBar } from '@/ui/NavBar';
import { Modal } from '@/ui/overlays/Modal';
import { Overlay } from '@/ui/overlays/Overlay';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { type ChosenTab, FilterTabs } from '@/ui/tabs/FilterTabs';
import { ProductCard } from '../card/ProductCard';
import { ProductPlaceholders } from '../card/ProductPlaceholders';
import { ProductApi } from '../ProductApi';
import type { GoodsInfo } from '../records';
import { FilterButtons } from './FilterButtons';
import { FilterModal } from './FilterModal';
import { NO_FILTER } from './filters';
import { type MarketChoice, marketQuery, Sort } from './marketQuery';
import { SearchButton } from './SearchButton';
import { SelectCategoryModal } from './SelectCategoryModal';

/** These tabs open choosers. The others have the ids of their orders. */
const CATEGORY = 0;
/**
 * 0 and 1 are also codes in Sort, for byServer and newSales, but no tab has either of those as its
 * id. The tabs that sort have 5, 3 and 4, so _choose can tell them apart.
 */
const SALES = 1;

/** `sales`: which of them the cards tell and the tab sorts by. */
type State = MarketChoice & { sales: number; tab: ChosenTab };

/** The marketplace: all products, to be sorted and narrowed down. */
export class SelectionProductPage extends Component<PageProps<'SelectionProductPage'>, State> {
  /**
   * The list starts in the server's order although sales is already allSales: until a choice is
   * confirmed, that field sets only what the tab, the caption and the cards tell.
   */
  state: State = {
    sort: Sort.byServer,
    ascending: false,
    category: [],
    filter: NO_FILTER,
    withSamples: false,
    sales: Sort.allSales,
    tab: { id: CATEGORY, ascending: false },
  };
  /** When a link opens another page, what was typed waits here. */
  private filterSheet = new Overlay();

  render() {
    const { filter, withSamples, sales, tab } = this.state;
    // The object is new at each render, but its JSON text differs only when a choice does. Paging
    // values are spread after it in the api call, so they win over equal names.
    const choice = marketQuery(this.state);
    return (
      <>
        <View style={Styles.container}>
          <NavBar title={I18n.t('selection.navTitle')} hideBottomLine />
          <SearchButton />
          <FilterTabs tabs={this._tabs()} chosen={tab} onChoose={this._choose} />
          <FilterButtons
            filtered={isActive(filter)}
            withSamples={withSamples}
            onFilter={this._chooseFilter}
            onSamples={() => this.setState({ withSamples: !withSamples })}
          />
          <PagedList
            query={JSON.stringify(choice)}
            api={(query: PageQuery) => ProductApi.search({ ...choice, ...query })}
            pageSize={10}
            caption={
              <Text style={styles.caption}>
                {I18n.t(sales === Sort.newSales ? 'selection.lastSales' : 'selection.allSales')}
              </Text>
            }
            placeholder={<ProductPlaceholders />}
            renderItem={this._renderCard}
            numColumns={2}
          />
        </View>
        <OverlayHost overlay={this.filterSheet} />
      </>
    );
  }

  /**
   * A new value of sales comes only from _chooseSales, which sets sort to the same one, so cards
   * with the other figure come with a new query.
   */
  _renderCard = ({ item, index }: { item: GoodsInfo; index: number }) => (
    <ProductCard item={item} index={index} showSevenDSalse={this.state.sales === Sort.newSales} />
  );

  _tabs() {
    const { category, sales } = this.state;
    return [
      { id: CATEGORY, name: category.at(-1)?.name ?? I18n.t('all'), showIcon: true },
      { id: SALES, name: salesName(sales), showIcon: true },
      { id: Sort.newest, name: I18n.t('search.filterTab4') },
      { id: Sort.price, name: I18n.t('search.filterTab3'), showSort: true },
      { id: Sort.commission, name: I18n.t('marbel.commission'), showSort: true },
    ];
  }

  _choose = (tab: ChosenTab) => {
    // The tab is marked at once, even if its sheet is then closed without a choice. For the
    // sorting tabs the id is the sort code: price ascending gives sort 3 and, in marketQuery,
    // sortType 1.
    this.setState({ tab });
    if (tab.id === CATEGORY) this._chooseCategory();
    else if (tab.id === SALES) this._chooseSales();
    else this.setState({ sort: tab.id, ascending: tab.ascending });
  };

  /** A tap beside the sheet would lose what was typed there. */
  _chooseFilter = () => {
    const onChange = (filter: MarketChoice['filter']) => this.setState({ filter });
    this.filterSheet.show(<FilterModal filter={this.state.filter} onChange={onChange} />, {
      enableBackgroundTouchClose: false,
    });
  };

  _chooseCategory() {
    // An empty path means all products: the query then has no typeId, and the tab says "all"
    // again.
    const onChange = (category: MarketChoice['category']) => this.setState({ category });
    Modal.show(<SelectCategoryModal categoryList={this.state.category} onChange={onChange} />);
  }

  _chooseSales() {
    // The keys are the sort codes 1 and 2, so one answer sets both fields. The direction goes back
    // to false, as the price or commission tab may have left it true.
    Modal.show(
      <ChoiceSheet
        title={I18n.t('selection.productSale')}
        choices={[Sort.newSales, Sort.allSales].map((key) => ({ key, name: salesName(key) }))}
        chosen={this.state.sales}
        onConfirm={(sales) => this.setState({ sales, sort: sales, ascending: false })}
      />,
    );
  }
}

const salesName = (sales: number) => I18n.t(sales === Sort.newSales ? 'monitor.sales' : 'selection.totalSales');

const styles = StyleSheet.create({
  caption: { ...Styles.size_10, marginTop: 8, marginBottom: 6, marginHorizontal: 16, color: Colors.gray_999 },
});
