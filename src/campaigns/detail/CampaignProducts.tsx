/*
 * Lists a campaign's products in a row that scrolls sideways, below the brand and above an
 * optional note. Two kinds of records are first brought to one shape of product, price and open,
 * so that the same markup draws both. goodsShowStatus then picks the list, and each entry carries
 * its own way to be opened.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { getPrice } from '@/app/tools/money';
import { asList } from '@/app/tools/untrusted';
import { openProduct } from '@/products/card/openProduct';
import { ProductRow } from '@/products/card/ProductRow';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { Task } from '../records';
import { BrandRow } from './BrandRow';

/** The products that the videos are about: some of the market, or the campaign's own. */
export function CampaignProducts({ task }: { task: Task }) {
  const { goodsShowStatus, salesGoodsList, goodsList, linkAllGoodsStatus } = task;
  const ofMarket = asList(salesGoodsList).map((product) => ({
    product,
    price: getPrice(product.saleMinPrice, product.saleMaxPrice),
    open: () => openProduct(product),
  }));
  // ProductRow gets its name and picture under other field names here, so both are renamed. The
  // whole record still travels in the params, since CampaignProductPage also reads the description
  // and the prices from it.
  const ofCampaign = asList(goodsList).map((data) => ({
    product: { productName: data.name, productImage: data.img },
    price: getPrice(data.minPrice, data.maxPrice),
    open: () => NavigationService.navigate('CampaignProductPage', { data }),
  }));
  // Both lists are built on each render, and only this line chooses. Any status other than 1 or 2,
  // or none, gives an empty row, even if the lists have entries.
  const products = goodsShowStatus === 1 ? ofMarket : goodsShowStatus === 2 ? ofCampaign : [];
  return (
    <View style={styles.card}>
      <View style={styles.brand}>
        <BrandRow task={task} />
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.products}>
        {products.map(({ product, price, open }, index) => (
          <View key={index} style={styles.product}>
            <ProductRow product={product} pictureSize={72} onPress={open}>
              <Text style={styles.price}>{price}</Text>
            </ProductRow>
          </View>
        ))}
      </ScrollView>
      {linkAllGoodsStatus === 1 && <Text style={styles.note}>{I18n.t('mission.mustSellability')}</Text>}
    </View>
  );
}

/**
 * flexGrow is needed twice: on products it stretches the content to the scroll view, on product it
 * hands out the spare width. Where items of 277 already overflow, nothing is spare and they keep
 * that width.
 */
const styles = StyleSheet.create({
  card: { marginTop: 8, paddingBottom: 16, backgroundColor: Colors.white },
  brand: { ...Styles.row, minHeight: 44, paddingHorizontal: 16 },
  /** A single product is as wide as the page. */
  products: { flexGrow: 1, gap: 8, paddingHorizontal: 16 },
  product: { flexGrow: 1, width: 277, borderWidth: 1, borderRadius: 4, borderColor: Colors.gray_F2F2F2 },
  price: { ...Styles.size_12, color: Colors.red_FA0C43 },
  note: { ...Styles.size_12, marginTop: 12, marginHorizontal: 16, color: Colors.gray_808080 },
});
