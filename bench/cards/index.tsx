import { registerRootComponent } from 'expo';
import { FlatList } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { I18n } from '@/app/I18n';
import { renderProductCard } from '@/products/card/ProductCard';
import type { GoodsInfo } from '@/products/records';
import { PagedList } from '@/ui/lists/PagedList';

/** The products come from the bench. */
const { products } = globalThis as unknown as { products: GoodsInfo[] };
const api = async () => ({ list: products, totalPage: 1 });
// "?plain" shows the same cards in the toolkit's own list, as it comes.
const isPlain = location.search === '?plain';

function Cards() {
  if (isPlain) return <FlatList data={products} renderItem={renderProductCard} numColumns={2} />;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <PagedList api={api} renderItem={renderProductCard} numColumns={2} />
    </SafeAreaProvider>
  );
}

I18n.restoreLocale().then(() => registerRootComponent(Cards));
