import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { getWebCountry } from '@/app/tools/webAddress';

/** What users agree to: the privacy policy, and the terms of campaigns. */
export type Agreement = 'agreement' | 'perjanjian';

/** Shows an agreement in the form of the user's country. */
export const openAgreement = (agreement: Agreement) =>
  NavigationService.navigate('WebView', {
    url: `${ApiEnvironment.getAdminHost()}${getWebCountry()}${agreement}.html`,
    title: I18n.t('my.privacyPolicy'),
  });
