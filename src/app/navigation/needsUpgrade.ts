import { AppModel } from '@/app/AppModel';
import { asRecord, asText } from '@/app/tools/untrusted';
import { getVersionNumber } from '@/app/tools/versions';
import { NavigationService } from './NavigationService';

/** Whether a link takes a newer application than the installed one. The user then learns which. */
export function needsUpgrade(link: string) {
  const version = minVersionOf(link);
  const isTooOld = getVersionNumber(AppModel.versionName) < getVersionNumber(version);
  if (isTooOld) NavigationService.navigate('UpgradePage', { version });
  return isTooOld;
}

function minVersionOf(link: string) {
  try {
    const { params } = asRecord<{ params?: { minVersion?: unknown } }>(JSON.parse(link)) ?? {};
    return asText(asRecord(params)?.minVersion) ?? '';
  } catch {
    return ''; // a web address, or nothing
  }
}
