import { AppModel } from '@/app/AppModel';
import { type AppVersions, CommonApi } from '@/app/CommonApi';
import { StorageUtils } from '@/app/StorageUtils';
import { getVersionNumber } from '@/app/tools/versions';
import { runningPackage } from '@/platform/hotUpdate';
import { installedVersion } from '@/platform/installedVersion';
import { isAndroid } from '@/platform/phoneKind';

/** A newer version, to be had from the store. */
export type StoreUpdate = {
  version: string;
  /** Whether the installed version may no longer be used. */
  forced: boolean;
  news: string[];
};

const phone = isAndroid ? 'android' : 'ios';

/** Asks which versions are published. Gives the update to offer, if there is one, and decides on the review mode. */
export async function checkVersion(): Promise<StoreUpdate | undefined> {
  AppModel.setVersionName(installedVersion);
  AppModel.setCodePushVersion(runningPackage);
  try {
    const versions = await CommonApi.getVersions();
    if (versions) return await compare(versions);
  } catch {
    AppModel.setReviewing(false);
  }
}

async function compare(versions: AppVersions) {
  AppModel.setCallVersionApi(true);
  const installed = getVersionNumber(installedVersion);
  const newest = versions[`${phone}Version`] ?? '';
  const news = versions[`${phone}UpdateContent`]?.id?.split('\n').filter(Boolean) ?? [];

  // A version that isn't published yet is with the store's reviewers.
  AppModel.setReviewing(installed > getVersionNumber(newest));
  const forced = installed < getVersionNumber(versions[`${phone}MinVersion`] ?? '');
  const isNew = forced || (installed < getVersionNumber(newest) && !(await wasOffered(newest)));
  if (isNew) return { version: newest, forced, news };
}

async function wasOffered(version: string) {
  const reading = StorageUtils.read<{ version?: string } | null>('local_update_info', null);
  const offered = await reading.catch(() => ({ version })); // the next start knows it
  return offered?.version === version;
}

/** Call it when an update is shown. Each version is offered once, unless it is forced. */
export function rememberOffer({ version, forced }: StoreUpdate) {
  if (!forced) StorageUtils.set('local_update_info', { version, isAlreadyShow: 'true' });
}
