import { AppModel } from '@/app/AppModel';
import { asJsonRecord, asRecord, asText } from '@/app/tools/untrusted';
import { getVersionNumber } from '@/app/tools/versions';
import { NavigationService } from './NavigationService';

/** Whether a link takes a newer application than the installed one. The user then learns which. */
export function needsUpgrade(link: string) {
  const version = minVersionOf(link);
  const isTooOld = getVersionNumber(AppModel.versionName) < getVersionNumber(version);
  if (isTooOld) NavigationService.navigate('UpgradePage', { version });
  return isTooOld;
}

/** A web address says none. */
const minVersionOf = (link: string) =>
  asText(asRecord(asJsonRecord<{ params?: { minVersion?: unknown } }>(link)?.params)?.minVersion) ?? '';
