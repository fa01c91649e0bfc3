/*
 * Checks which dialog is chosen over several starts, with the server mocked and the counts kept in
 * AsyncStorage, which is cleared before each test.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { HomeApi } from '../HomeApi';
import { countShowing, findDialog } from './dialogs';

/**
 * Ids 1, 2 and 3 may be shown once, without limit and twice.
 */
const dialogs = [1, 0, 2].map((showCount, index) => ({ id: index + 1, showCount, img: '', redirectUrl: '' }));

/** The dialog of one start. */
async function show() {
  const dialog = await findDialog('dialog');
  if (dialog) await countShowing('dialog', dialog);
  return dialog?.id;
}

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.spyOn(HomeApi, 'listDialogs').mockResolvedValue({ list: dialogs });
});

test('each is shown as often as it may be, in the order of the server', async () => {
  // Dialog 2 never runs out, so 3 isn't reached until the server stops offering the first two.
  expect([await show(), await show(), await show()]).toEqual([1, 2, 2]);
  jest.mocked(HomeApi.listDialogs).mockResolvedValue({ list: dialogs.slice(2) });
  expect([await show(), await show(), await show()]).toEqual([3, 3, undefined]);
});

test('an icon counts apart from the dialog of the same number', async () => {
  await show();
  expect(await findDialog('icon')).toEqual(dialogs[0]);
});

test.each(['{"id":', 'null', '5'])('a record that says %s holds its dialog back', async (damaged) => {
  // The damaged record belongs to dialog 1, so the choice falls on 2.
  await AsyncStorage.setItem('reward_dialog_1', damaged);
  expect(await show()).toBe(2);
});
