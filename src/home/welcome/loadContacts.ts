import { AppModel } from '@/app/AppModel';
import { CommonApi } from '@/app/CommonApi';

/** Brings the contacts of the customer service up to date. Without a usable answer the known ones stay. */
export async function loadContacts() {
  try {
    const { whatsapp, line } = JSON.parse(await CommonApi.getCustomerService());
    if (whatsapp?.[0]) AppModel.setWhatsApp(String(whatsapp[0]));
    if (line?.[0]) AppModel.setLineID(String(line[0]));
  } catch {}
}
