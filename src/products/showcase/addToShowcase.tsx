import { checkTiktokName } from '@/app/session/checkTiktokName';
import { copy } from '@/app/share/copy';
import { isNotEmptyStr } from '@/app/tools/texts';
import { RootTop } from '@/ui/overlays/RootTop';
import { ProductApi } from '../ProductApi';
import type { GoodsInfo } from '../records';
import { ShowcaseSheet } from './ShowcaseSheet';

/**
 * Puts a product's link on the clipboard and shows the way to the TikTok showcase, which every "add" button ends in.
 * A product that a campaign found comes with a `crawlId`, by which its adding is reported.
 */
export function addToShowcase({ id, productLink }: Pick<GoodsInfo, 'id' | 'productLink'>, crawlId?: string) {
  if (!checkTiktokName()) return;
  copy(productLink, false);
  const report = () => void ProductApi.api_crawl_campaign_product({ crawlId: String(crawlId) }).catch(() => {});
  RootTop.show(
    <ShowcaseSheet linkUrl={productLink} goodsId={id} confirmCallback={isNotEmptyStr(crawlId) ? report : undefined} />,
  );
}
