/*
 * Sets up `ContactEditor` for the `whatsApp` field, with `checkPhone` deciding what can be saved.
 * The flag and calling code of the country stand beside the input and are not part of its value,
 * so the check and the request get only what was typed.
 */
import { AccountApi } from '@/account/AccountApi';
import { countryPicture } from '@/app/country/CountryImages';
import { countrySetting } from '@/app/country/CountrySetting';
import { checkPhone } from '@/app/country/checkPhone';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { CallingCode } from '@/ui/forms/CallingCode';
import { ContactEditor } from './ContactEditor';

export function WhatsAppEditPage(page: PageProps<'WhatsAppEditPage'>) {
  return (
    <ContactEditor
      page={page}
      field="whatsApp"
      title={I18n.t('my.myWhatsApp')}
      caption={I18n.t('my.whatsAppNumber')}
      placeholder="000000000000"
      keyboardType="phone-pad"
      renderLeft={<CallingCode flag={countryPicture('countryImg')} code={countrySetting('countryCode')} />}
      isValid={checkPhone}
      mistake={I18n.t('my.wrongNumber')}
      save={AccountApi.saveWhatsApp}
    />
  );
}
