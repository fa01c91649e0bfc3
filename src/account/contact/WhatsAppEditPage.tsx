import { AccountApi } from '@/account/AccountApi';
import { CallingCode } from '@/addresses/CallingCode';
import { getImageRes } from '@/app/country/CountryImages';
import { getValueByKey } from '@/app/country/CountrySetting';
import { checkPhone } from '@/app/country/checkPhone';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { ContactEditor } from './ContactEditor';

export function WhatsAppEditPage({ navigation }: PageProps<'WhatsAppEditPage'>) {
  return (
    <ContactEditor
      navigation={navigation}
      field="whatsApp"
      title={I18n.t('my.myWhatsApp')}
      caption={I18n.t('my.whatsAppNumber')}
      placeholder="000000000000"
      keyboardType="phone-pad"
      renderLeft={<CallingCode flag={getImageRes('countryImg')} code={getValueByKey('countryCode')} />}
      isValid={checkPhone}
      mistake={I18n.t('my.wrongNumber')}
      save={AccountApi.api_update_whats_app}
    />
  );
}
