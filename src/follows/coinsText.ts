import { I18n } from '@/app/I18n';

/** So many coins, for those who don't see the picture of one. */
export const coinsText = (count?: number) => (count === undefined ? '' : I18n.t('spoken.coins', { count }));
