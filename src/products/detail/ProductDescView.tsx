/*
 * Shows a product's HTML description in a titled card, or nothing when it is missing or empty.
 */
import { I18n } from '@/app/I18n';
import { HtmlView } from '@/ui/html/HtmlView';
import { SectionCard } from '@/ui/SectionCard';

export function ProductDescView({ info }: { info?: string }) {
  if (!info) return null;
  return (
    <SectionCard title={I18n.t('goods.productDesc')}>
      <HtmlView html={info} />
    </SectionCard>
  );
}
