import { samplePhone } from './samplePhone';

/** Not every browser has a share sheet. The sample phone has one. */
export async function shareText(text: string, title: string) {
  if (samplePhone) await samplePhone.share(text);
  else await navigator.share?.({ text, title });
}
