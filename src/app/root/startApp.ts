import { AppModel, type Country } from '@/app/AppModel';
import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { I18n } from '@/app/I18n';
import { StorageUtils } from '@/app/StorageUtils';
import { UserModel } from '@/app/session/UserModel';

const countryOfLocale: Record<string, Country> = { th: 'TH', my: 'MY' };

export type FirstPage = 'tab' | 'GuidePage';

/** Brings back what the application knew when it was last closed. What can't be read is as on the first day. */
export async function startApp() {
  await Promise.allSettled([I18n.restoreLocale(), ApiEnvironment.getEnvTypeFromDisk(), UserModel.loadUser()]);
  const country = (await StorageUtils.getText('COUNTRY')) ?? '';
  AppModel.setCountry(/^[A-Z]{2}$/.test(country) ? (country as Country) : (countryOfLocale[I18n.locale] ?? 'ID'));
  AppModel.setReviewing((await StorageUtils.getText('global.reviewing')) !== 'false');
}

/** Which page a new screen begins with. */
export const findFirstPage = async (): Promise<FirstPage> =>
  (await StorageUtils.getText('guide')) === null ? 'GuidePage' : 'tab';
