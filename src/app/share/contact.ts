import { AppModel } from '@/app/AppModel';
import { countrySetting } from '@/app/country/CountrySetting';
import { checkPhone } from '@/app/country/checkPhone';
import { I18n } from '@/app/I18n';
import { openAddress } from '@/platform/openAddress';
import { Toast } from '@/ui/overlays/Toast';
import { copy } from './copy';

/** Thais talk on LINE, everybody else on WhatsApp. */
export const usesLine = () => countrySetting('chat') === 'LINE';

/** Opens the chat with customer service. */
export function gotoService() {
  if (usesLine()) openLineService();
  else openWhatsApp(AppModel.whatsApp);
}

export const openLineService = () =>
  open('Line', `${process.env.EXPO_PUBLIC_LINE_HOST}/R/oaMessage/${AppModel.lineId}`);

/** Opens a chat in WhatsApp with a number as somebody typed it. */
export const openWhatsApp = (number: string) => open('WhatsApp', `whatsapp://send?phone=${withCallingCode(number)}`);

/** LINE opens no chat with a person from outside: the id goes on the clipboard, to be searched for there. */
export async function copyLineId(lineId: string) {
  await copy(lineId, false);
  Toast.info(I18n.t('my.copyLineId', { name: lineId }));
}

/** Opens a group in WhatsApp by the code of its invitation. */
export const addWhatsAppGroup = (code: string) => open('WhatsApp', `whatsapp://chat?code=${encodeURIComponent(code)}`);

const open = (name: string, address: string) =>
  openAddress(address).catch(() => Toast.info(I18n.t('component.installWhatsApp', { name })));

/** The digits of a number, led by the country's calling code: '0812-3456' and '+62 812 3456' give '628123456'. */
export function withCallingCode(number: string) {
  const digits = number.replace(/\D/g, '').replace(/^0+/, '');
  const code = countrySetting('countryCode');
  return digits.startsWith(code) && !checkPhone(digits) ? digits : code + digits;
}
