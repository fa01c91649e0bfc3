/*
 * PagedList asks loadProducts for ten products at a time and draws each through renderProduct: a
 * card that opens the product, with a button that adds it to the showcase.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageQuery } from '@/app/requests/Pager';
import { ProductRowPlaceholders } from '@/products/card/ProductRowPlaceholders';
import { ProductApi } from '@/products/ProductApi';
import type { AIProduct } from '@/products/records';
import { addToShowcase } from '@/products/showcase/addToShowcase';
import { PillButton } from '@/ui/buttons/PillButton';
import { PagedList } from '@/ui/lists/PagedList';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { AIProductCard } from './AIProductCard';

/** All products that the AI has picked for the user, ready for their showcase. */
export const AIProductListPage = () => (
  <View style={Styles.container}>
    <NavBar title={I18n.t('aitools.aiShowCase')} />
    <PagedList
      api={loadProducts}
      pageSize={10}
      emptyKind="nothing_yet"
      placeholder={<ProductRowPlaceholders />}
      renderItem={renderProduct}
      contentContainerStyle={styles.list}
    />
  </View>
);

/**
 * It stands outside the component, so the list gets the same function on each render.
 * saleLogStatus comes after the spread and so wins over one in the query.
 */
const loadProducts = (query: PageQuery) => ProductApi.listPickedByAI({ ...query, saleLogStatus: 0 });

/**
 * The button lies over the card as its sibling instead of going in as its children, so it isn't
 * nested in the row that opens the product.
 */
const renderProduct = ({ item }: { item: AIProduct }) => (
  <View style={styles.row}>
    <AIProductCard product={item} />
    <View style={styles.add}>
      <PillButton title={I18n.t('add')} onPress={() => addToShowcase(item)} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  list: { paddingTop: 8 },
  row: { marginHorizontal: 12, marginBottom: 8 },
  add: { position: 'absolute', right: 12, bottom: 12 },
});
