import { StorageUtils } from '@/app/StorageUtils';
import { getDayStr } from '@/app/tools/dates';
import { HomeApi } from '../HomeApi';
import type { AppDialogItem } from '../records';

/** The dialogs of the start, and the icons that float over the home page. Their showings are counted apart. */
const kinds = {
  dialog: { type: 1, key: 'reward_dialog_' },
  icon: { type: 2, key: 'reward_float_' },
} as const;

export type DialogKind = keyof typeof kinds;

/** All that the server offers, in its order. */
export async function askForDialogs(kind: DialogKind) {
  const { list } = await HomeApi.listDialogs({ page: 1, limit: 100, type: kinds[kind].type });
  return list ?? [];
}

/** The first that this phone may still show. Without an answer, none. */
export async function findDialog(kind: DialogKind) {
  for (const item of await askForDialogs(kind).catch(() => []))
    if ((await timesShown(kind, item)) < (item.showCount || Number.POSITIVE_INFINITY)) return item;
}

/** How often the phone has shown an item. A record that can't be read holds it back. */
async function timesShown(kind: DialogKind, { id }: AppDialogItem) {
  const reading = StorageUtils.read<{ todayCount?: number } | null>(kinds[kind].key + id, { todayCount: 0 });
  const kept = await reading.catch(() => null);
  return kept?.todayCount ?? Number.POSITIVE_INFINITY;
}

export async function countShowing(kind: DialogKind, item: AppDialogItem) {
  const todayCount = (await timesShown(kind, item)) + 1;
  if (!Number.isFinite(todayCount)) return;
  const updateDate = getDayStr(0, 'yyyy-MM-DD');
  await StorageUtils.set(kinds[kind].key + item.id, { id: item.id, todayCount, updateDate });
}
