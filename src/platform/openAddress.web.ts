import { samplePhone } from './samplePhone';

/** A browser never says whether it could open an address. The sample phone does. */
export async function openAddress(address: string) {
  if (samplePhone) await samplePhone.open(address);
  else window.open(address, '_blank', 'noopener');
}
