import { NavigationService } from '@/app/navigation/NavigationService';

/** Opens a product's page. A product on another product's page opens on top of it. */
export const openProduct = (id: number) => NavigationService.navigate('GoodDetail', { id });
