import { NavigationService } from '@/app/navigation/NavigationService';
import { knownProducts } from '../knownProducts';
import type { GoodsInfo } from '../records';

/** Opens a product's page, which begins with what its card knew. */
export function openProduct(product: GoodsInfo) {
  knownProducts.keep({ ...knownProducts.find(product.id), ...product });
  NavigationService.navigate('ProductDetailPage', { id: product.id });
}
