import { I18n } from '@/app/I18n';
import { checkTiktokName } from '@/app/session/checkTiktokName';
import { copy } from '@/app/share/copy';
import { isEmptyStr, isNotEmptyStr } from '@/app/tools/texts';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Toast } from '@/ui/overlays/Toast';
import { ProductApi } from '../ProductApi';
import type { GoodsInfo } from '../records';
import { ShowcaseSheet } from './ShowcaseSheet';

type Options = {
  /** Of a product that a campaign has found: by this its adding is reported. */
  crawlId?: string;
  /** Runs when the prizes' rooms have heard that the product is being added. */
  onAdded?: () => void;
};

/** Puts a product's link on the clipboard and shows the way to the TikTok showcase, which every "add" button ends in. */
export function addToShowcase(product: Pick<GoodsInfo, 'id' | 'productLink'>, { crawlId, onAdded }: Options = {}) {
  if (!checkTiktokName()) return;
  const { id, productLink } = product;
  if (isEmptyStr(productLink)) return Toast.info(I18n.t('error.606'));
  copy(productLink, false);
  const reports: (() => Promise<unknown>)[] = [() => ProductApi.reportAdding({ goodsId: id }).then(onAdded)];
  if (isNotEmptyStr(crawlId)) reports.push(() => ProductApi.reportFound({ crawlId: String(crawlId) }));
  PageOverlay.show(<ShowcaseSheet linkUrl={productLink} reports={reports} />);
}
