import { AddressApi } from '@/addresses/AddressApi';

/** Where a sample goes unless the user says otherwise: to the default address, or else to the first. Null without any. */
export async function findAddress() {
  const address = await AddressApi.getDefault();
  if (address) return address;
  const addresses = await AddressApi.list({ page: 1, limit: 1 });
  return addresses?.list?.[0] ?? null;
}
