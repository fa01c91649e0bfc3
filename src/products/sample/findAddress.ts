import { AddressApi } from '@/addresses/AddressApi';
import { changeOf } from '@/addresses/addressForm';
import { whenSettled } from '@/app/requests/submit';

/** Where a sample goes unless the user says otherwise: to the default address, or else to the first. Null without any. */
export async function findAddress() {
  await whenSettled(changeOf()); // the first one may still be in the making
  const address = await AddressApi.getDefault();
  if (address) return address;
  const addresses = await AddressApi.list({ page: 1, limit: 1 });
  return addresses?.list?.[0] ?? null;
}
