import { NavigationService } from '@/app/navigation/NavigationService';
import { moneyText } from '@/app/tools/money';
import { ProductRow } from '@/products/card/ProductRow';
import { Text } from '@/ui/Text';
import type { MemberSalesRow } from '../records';
import { SalesCounts } from './SalesCounts';

/** What a member has sold of one product. */
export const ProductItemView = ({ sales }: { sales: MemberSalesRow }) => (
  <ProductRow
    product={sales}
    pictureSize={64}
    foot={<SalesCounts sales={sales} />}
    onPress={() => sales.goodsId && NavigationService.navigate('ProductDetailPage', { id: sales.goodsId })}
  >
    <Text>{moneyText(sales.salePrice)}</Text>
  </ProductRow>
);
