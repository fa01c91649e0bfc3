import { StorageUtils } from '@/app/StorageUtils';

const KEPT = 'kept_';

/** What the phone keeps of answers, so that the next start has something to show until a new one comes. */
export const keptAnswers = {
  read: <Data>(name: string) => StorageUtils.get<Data | null>(KEPT + name, null),

  write: (name: string, data: unknown) => StorageUtils.keepText(KEPT + name, JSON.stringify(data)),

  /** Forgets all, or those whose names begin so. */
  forget: (beginning = '') => StorageUtils.removeAll(KEPT + beginning).catch(() => {}),
};
