import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { getWebCountry } from '@/app/tools/webAddress';

/** Shows the privacy policy of the user's country. */
export const openPrivacyPolicy = () =>
  NavigationService.navigate('WebView', {
    url: `${ApiEnvironment.getAdminHost()}${getWebCountry()}agreement.html`,
    title: I18n.t('my.privacyPolicy'),
  });
