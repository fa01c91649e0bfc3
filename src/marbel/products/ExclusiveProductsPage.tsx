/*
 * Shows the exclusive products in a paged list below a banner, with tabs for the order and a
 * search that is laid over the top. The chosen order and the submitted name make up the list's
 * `query`, and `_load` reads the same state again when a page is asked for. The list, the picture
 * bar and the search button share one `ScrollOffset`, which decides how the bar fades and whether
 * the banner has to make room.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { asFlag } from '@/app/tools/untrusted';
import { ProductRowPlaceholders } from '@/products/card/ProductRowPlaceholders';
import { BlackStatusBar } from '@/ui/BlackStatusBar';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { headerSize } from '@/ui/insets';
import { PinnedList } from '@/ui/lists/PinnedList';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { PictureBar } from '@/ui/PictureBar';
import { Styles } from '@/ui/Styles';
import { type ChosenTab, FilterTabs } from '@/ui/tabs/FilterTabs';
import { MarbelApi } from '../MarbelApi';
import type { ExclusiveProduct } from '../records';
import { SearchRow } from '../SearchRow';
import { ExclusiveBanner } from './ExclusiveBanner';
import { ExclusiveProductRow } from './ExclusiveProductRow';

/** The numbers of the orders. The tab of the prices has both directions. */
const Sort = { none: 0, bestSellers: 1, dearest: 2, cheapest: 3 } as const;
/**
 * The id of the price tab is also the order it stands for while descending; `_sort` puts
 * `cheapest` in its place for the other direction.
 */
const PRICE = Sort.dearest;

/** How far the list is scrolled when its header turns white. */
const FADE: [number, number] = [110, 120];

type State = {
  tab: ChosenTab;
  /**
   * Kept apart from `bannerAway`: a search opened at an offset of 110 or more sets only this one.
   */
  searching: boolean;
  /** Whether the banner has made room for the search. */
  bannerAway: boolean;
  /** The name that was submitted last. */
  name: string;
};

/** The products on which Marbels and Tollan Pros earn a commission of their own. */
export class ExclusiveProductsPage extends Component<PageProps<'ExclusiveProductsPage'>, State> {
  /**
   * Supplies the insets as `this.context`. `render` derives a single height from them, used both
   * for `pinnedAt` and for the search row.
   */
  static contextType = SafeAreaInsetsContext;
  state: State = { tab: { id: Sort.none, ascending: false }, searching: false, bannerAway: false, name: '' };
  private scrolled = new ScrollOffset();
  /** By this the server mixes the products. Another order keeps it; whoever asks for the same again gets another mix. */
  private mix = { sort: -1, randValue: newMix() };

  render() {
    const { tab, searching, bannerAway, name } = this.state;
    const { height, paddingTop } = headerSize(this.context as { top: number });
    return (
      <View style={Styles.container}>
        <PinnedList
          header={<ExclusiveBanner isBoss={this._isBoss()} title={this._title()} isAway={bannerAway} />}
          pinned={<FilterTabs spread tabs={tabs()} chosen={tab} onChoose={(tab) => this.setState({ tab })} />}
          pinnedAt={height}
          query={`${this._sort()} ${name}`}
          scrolled={this.scrolled}
          api={this._load}
          placeholder={<ProductRowPlaceholders />}
          renderItem={renderProduct}
        />
        <PictureBar
          unshaded
          title={this._title()}
          scrolled={this.scrolled.value}
          fade={FADE}
          renderRight={this._renderSearchButton}
        />
        {searching && (
          <>
            <BlackStatusBar />
            <SearchRow
              placeholder={I18n.t('home.searchProduct')}
              onSearch={(name) => this.setState({ name })}
              onCancel={() => this.setState({ searching: false, bannerAway: false, name: '' })}
              style={[styles.search, { height, paddingTop }]}
            />
          </>
        )}
      </View>
    );
  }

  /**
   * The route's params may be left out altogether, which is why they are read with `?.`.
   */
  _isBoss = () => asFlag(this.props.route.params?.isBoss);

  _title = () => I18n.t(this._isBoss() ? 'marbel.marbel' : 'marbel.marbelShareHead');

  _renderSearchButton = (tintColor: string) => (
    <UIButtonWithImage
      source={require('@/res/home/homePage/search.png')}
      tintColor={tintColor}
      label={I18n.t('home.searchProduct')}
      btnStyle={styles.searchButton}
      onPress={this._openSearch}
    />
  );

  /** Where the banner is scrolled away already, it stays, and nothing moves. */
  _openSearch = () => this.setState({ searching: true, bannerAway: this.scrolled.current < FADE[0] });

  /**
   * Turns the tab into the number for the server. The price tab gives 3 when ascending and 2
   * otherwise; for the other tabs the direction has no effect.
   */
  _sort() {
    const { id, ascending } = this.state.tab;
    return id === PRICE && ascending ? Sort.cheapest : id;
  }

  /**
   * An empty name is sent as undefined, so that it doesn't count as a name to look for.
   */
  _load = (query: PageQuery) => {
    const { name } = this.state;
    const sort = this._sort();
    // Only page 1 may touch the mix, so that the later pages continue the same sequence. The first
    // load finds the sort at -1, so it keeps the initial number and just records its own sort.
    // Loading page 1 again with that sort draws a new number, also when only the name has changed;
    // going from 0 to 1 keeps it.
    if (query.page === 1) this.mix = { sort, randValue: sort === this.mix.sort ? newMix() : this.mix.randValue };
    return MarbelApi.listProducts({ ...query, ...this.mix, productName: name || undefined });
  };
}

/**
 * A whole number from 0 to 99.
 */
const newMix = () => Math.floor(Math.random() * 100);

/**
 * A function rather than a constant, so that the names are translated at each render and not once
 * when the module loads. Apart from the ascending price, the ids are sent to the server as they
 * are.
 */
const tabs = () => [
  { id: Sort.none, name: I18n.t('all') },
  { id: Sort.bestSellers, name: I18n.t('goods.bestSellers') },
  { id: PRICE, name: I18n.t('search.filterTab3'), showSort: true },
];

/**
 * Stands outside the class so that the list gets the same function on every render.
 */
const renderProduct = ({ item }: { item: ExclusiveProduct }) => <ExclusiveProductRow product={item} />;

const styles = StyleSheet.create({
  search: { position: 'absolute', top: 0, left: 0, right: 0 },
  searchButton: { width: 44, height: 44 },
});
