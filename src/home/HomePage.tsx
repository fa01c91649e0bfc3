import { observer } from 'mobx-react';
import { Component, createRef, useDeferredValue } from 'react';
import { View } from 'react-native';
import { AppModel } from '@/app/AppModel';
import type { PageProps } from '@/app/navigation/Routes';
import { renderProductCard } from '@/products/card/ProductCard';
import { ProductPlaceholders } from '@/products/card/ProductPlaceholders';
import { PagedList } from '@/ui/lists/PagedList';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { Styles } from '@/ui/Styles';
import { HomeHeader } from './HomeHeader';
import { HomeOutline } from './HomeOutline';
import { ProductFeed } from './ProductFeed';
import { SearchBar } from './SearchBar';
import { Welcome } from './welcome/Welcome';

/** Another country has a home page of its own. It is drawn in pieces, between which the tabs below take presses. */
export const HomePage = observer((props: PageProps<'home'>) => {
  const isDrawn = useDeferredValue(true, false);
  return isDrawn ? <Home key={AppModel.country} {...props} /> : <HomeOutline />;
});

/** The first page that a creator sees: the ways into the application, campaigns, and products without end. */
class Home extends Component<PageProps<'home'>> {
  private scrolled = new ScrollOffset();
  private feed = new ProductFeed(() => this.scrolled.current > 0);
  private header = createRef<HomeHeader>();

  render() {
    const { navigation } = this.props;
    return (
      <View style={Styles.container}>
        <SearchBar scrolled={this.scrolled.value} />
        <PagedList
          api={this.feed.load}
          recall={this.feed.recall}
          placeholder={<ProductPlaceholders />}
          onRefresh={() => this.header.current?.onRefresh()}
          header={<HomeHeader ref={this.header} navigation={navigation} />}
          renderItem={renderProductCard}
          renderScrollComponent={this.scrolled.renderScroll}
          numColumns={2}
        />
        <Welcome navigation={navigation} />
      </View>
    );
  }
}
