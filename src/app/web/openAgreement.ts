import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { getWebCountry } from '@/app/tools/webAddress';
import type { TextKey } from '@/i18n/Translations';

/** What users agree to, and what its page is headed: the privacy policy, the terms of campaigns, those of coins. */
const TITLES = {
  agreement: 'my.privacyPolicy',
  perjanjian: 'my.privacyPolicy',
  recharge: 'interlock.recharge2',
} satisfies Record<string, TextKey>;

export type Agreement = keyof typeof TITLES;

/** Shows an agreement in the form of the user's country. */
export const openAgreement = (agreement: Agreement) =>
  NavigationService.navigate('WebViewPage', {
    url: `${ApiEnvironment.getAdminHost()}${getWebCountry()}${agreement}.html`,
    title: I18n.t(TITLES[agreement]),
  });
