/*
 * Draws one row of the ranking by handing a ProductRow its badge, price line, press handler and a
 * foot of counts. The ranking's records carry goodsId in place of id, so a press opens a copy of
 * the product with goodsId filled in as id. The component is memoized: it renders again only when
 * product, rank or ofAllTime changes by identity, so a product changed in place would keep its old
 * row.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { getPrice, moneyText } from '@/app/tools/money';
import { ifKnown } from '@/app/tools/texts';
import { openProduct } from '@/products/card/openProduct';
import { ProductRow } from '@/products/card/ProductRow';
import { plusSign } from '@/products/card/productTexts';
import { productEarnAmount } from '@/products/productEarnAmount';
import { CountRow } from '@/ui/display/CountRow';
import { Text } from '@/ui/Text';
import type { HotRankItem } from '../records';
import { RankBadge } from './RankBadge';

type Props = { product: HotRankItem; rank: number; ofAllTime: boolean };

/** A product of the ranking, with what it earns and how it sells. */
export const HotProductRow = memo(function HotProductRow({ product, rank, ofAllTime }: Props) {
  // Built in either case but spread into the counts only when ofAllTime is false. A ranking of all
  // time thus shows two counts, commission and total sales, and the others three, with the
  // increase in the middle.
  const increase = { name: I18n.t('home.hot.sales'), value: ifKnown(product.saleIncreasedQuantity, shortNumber) };
  return (
    <View style={styles.row}>
      <ProductRow
        product={product}
        pictureSize={56}
        badge={<RankBadge rank={rank} />}
        onPress={() => openProduct({ ...product, id: product.goodsId })}
        foot={
          <CountRow
            style={styles.counts}
            counts={[
              { name: I18n.t('home.hot.estCommission'), value: moneyText(productEarnAmount(product)) },
              ...(ofAllTime ? [] : [increase]),
              { name: I18n.t('home.hot.totalSales'), value: ifKnown(product.saleQuantity, shortNumber) },
            ]}
          />
        }
      >
        <Text>
          {getPrice(product.saleMinPrice)}
          {plusSign(product)}
        </Text>
      </ProductRow>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { marginBottom: 8 },
  counts: { marginHorizontal: 0 },
});
