/*
 * Puts a carousel of recommended products and a two-column product list into one scrolling page.
 * The carousel is the list's header, so the list owns both gestures: a refresh is passed on to the
 * carousel, and so is the scroll offset, from which the carousel decides whether it is still in
 * view. The list's pages are fetched through the mixture, which supplies a random value for each
 * request.
 */
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { asNumber } from '@/app/tools/untrusted';
import { renderProductCard } from '@/products/card/ProductCard';
import { ProductPlaceholders } from '@/products/card/ProductPlaceholders';
import { Colors } from '@/ui/Colors';
import { Look, lookOf } from '@/ui/Look';
import { PagedList } from '@/ui/lists/PagedList';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { Mixture } from '../Mixture';
import { ProductApi } from '../ProductApi';
import { PopularProductView } from './PopularProductView';

const MIXED = 6;

/** Popular products, to be watched in the carousel or found in the list below it. */
export class PopularPage extends Component<PageProps<'PopularPage'>> {
  /**
   * Belongs to this page instance, so every load of the list goes through the same mixture.
   */
  private mixture = new Mixture();
  /**
   * Empty until the header is mounted, hence the `?.` at both calls.
   */
  private carousel = createRef<PopularProductView>();

  render() {
    // The carousel reads this only for its initial state; a later change of the parameter doesn't
    // move it.
    const defaultIndex = asNumber(this.props.route.params?.defaultIndex);
    return (
      <Look.Provider value={lookOf(true)}>
        <View style={styles.page}>
          <NavBar white title={I18n.t('home.vantaroProduct')} style={styles.bar} />
          <PagedList
            api={this._load}
            pageSize={10}
            header={<PopularProductView ref={this.carousel} defaultIndex={defaultIndex} />}
            caption={<Caption />}
            onRefresh={() => this.carousel.current?.onRefresh()}
            onScroll={({ nativeEvent }) => this.carousel.current?.onPageScroll(nativeEvent.contentOffset.y)}
            placeholder={<ProductPlaceholders />}
            renderItem={renderProductCard}
            numColumns={2}
          />
        </View>
      </Look.Provider>
    );
  }

  /**
   * An arrow field, because it is handed over without its object and still needs `this`. `sort`
   * and `randValue` follow the spread, so they win over fields of the same name in the query.
   */
  _load = (query: PageQuery) =>
    this.mixture.load(query.page, (randValue) => ProductApi.list({ ...query, sort: MIXED, randValue }));
}

const Caption = () => (
  <View style={styles.caption}>
    <View style={styles.line} />
    <Text style={styles.more}>{I18n.t('home.moreProduct')}</Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#0A0A0A' },
  bar: { backgroundColor: '#0A0A0A' },
  caption: { ...Styles.row, gap: 12, marginVertical: 16, marginHorizontal: 16 },
  line: { flex: 1, height: 1, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  more: { ...Styles.size_12, color: Colors.white },
});
