import { I18n } from '@/app/I18n';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { ChoiceList } from './ChoiceList';

const countries = ['my.filipina', 'my.indonesia', 'my.malaysia', 'my.thailand', 'my.vietnam'] as const;

/** For pages to come. The countries for addresses. As yet it's Indonesia, and nothing else can be chosen. */
export const CountrySheet = () => (
  <Sheet title={I18n.t('my.selectLocation')} foot={<SheetButton title={I18n.t('confirm')} />}>
    <ChoiceList choices={countries.map((key) => ({ key, name: I18n.t(key) }))} chosen="my.indonesia" />
  </Sheet>
);
