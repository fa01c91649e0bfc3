import { AppModel } from '@/app/AppModel';
import { CommonApi } from '@/app/CommonApi';
import { asJsonRecord } from '@/app/tools/untrusted';

/** Brings the contacts of the customer service up to date. Without a usable answer the known ones stay. */
export async function loadContacts() {
  const answer = await CommonApi.getCustomerService().catch(() => undefined);
  const { whatsapp, line } = asJsonRecord<{ whatsapp?: unknown[]; line?: unknown[] }>(answer) ?? {};
  if (whatsapp?.[0]) AppModel.setWhatsApp(String(whatsapp[0]));
  if (line?.[0]) AppModel.setLineID(String(line[0]));
}
