/*
 * Runs greet against a simulated page, clipboard and server, and checks what the user gets to see.
 * Before each test every greeting is made due, so a test takes away or breaks what it doesn't want
 * and sees which one comes next. The app's models and Modal are real and shared, which is why the
 * setup resets them.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { LevelUpModal } from '@/account/level/LevelUpModal';
import { noticeLevelUp } from '@/account/level/levelUp';
import { AppModel } from '@/app/AppModel';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Showable } from '@/app/navigation/whenShown';
import { StorageUtils } from '@/app/StorageUtils';
import { UserModel } from '@/app/session/UserModel';
import { CampaignApi } from '@/campaigns/CampaignApi';
import { clipboard } from '@/platform/clipboard';
import { Modal } from '@/ui/overlays/Modal';
import { HomeApi } from '../HomeApi';
import { greet } from './greet';
import { RewardModal } from './RewardModal';
import { TargetedCampaignModal } from './TargetedCampaignModal';
import { TollanProUpModal } from './TollanProUpModal';

// The write must give a promise, since acceptInvitation attaches a catch to its result.
jest.mock('@/platform/clipboard', () => ({ clipboard: { read: jest.fn(), write: jest.fn(async () => {}) } }));
jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));

const dialog = { id: 1, img: '', showCount: 1, redirectUrl: '' };

let isShown: boolean;
/**
 * Holds the listener that was registered last, so that a test can play the return to the page.
 */
let comeBack: () => void;
const page: Showable = {
  isFocused: () => isShown,
  addListener: (_, listener) => {
    comeBack = listener;
    return () => {};
  },
};

let opened: unknown[][];

/** Greets, and gives what was shown: the kind of popup, or the page that was opened. */
async function greeting() {
  // A popup left from the greeting before would count as covering the page and would also be taken
  // for the new result.
  Modal.hideNoAnimated();
  opened = [];
  await greet(page);
  // A popup is compared by its component, a page by the arguments of the first navigation.
  // Undefined means that neither came.
  return Modal.element?.type ?? opened[0];
}

/** A start at which everything is due at once. */
beforeEach(async () => {
  isShown = true;
  await AsyncStorage.clear();
  await UserModel.saveToken('token');
  UserModel.userInfo = { userId: 1, bossLowerStatus: true, currentPct: 30 };
  AppModel.setActLinkInfo();
  AppModel.setShowActDialog(true);
  noticeLevelUp({ userId: 1, grade: 2 }, { userId: 1, grade: 1 });
  jest.mocked(clipboard.read).mockResolvedValue('{"token":"t1","code":"c1"}');
  jest.spyOn(HomeApi, 'listDialogs').mockResolvedValue({ list: [dialog] });
  jest.spyOn(CampaignApi, 'listOffers').mockResolvedValue([{ id: 11 }] as never);
  jest.spyOn(NavigationService, 'navigate').mockImplementation((...page) => void opened.push(page));
});

test('greets with one thing at a time, in the order of importance', async () => {
  expect(await greeting()).toEqual(['RoomInvitationPage', { token: 't1' }]);
  // The clipboard is emptied on acceptance, or the same invitation would be found again at the
  // next start.
  expect(clipboard.write).toHaveBeenCalledWith('');

  AppModel.setActLinkInfo(); // the page has taken the invitation
  jest.mocked(clipboard.read).mockResolvedValue('');
  // Each greeting uses itself up when shown, so the next call gets one further down the list: the
  // fifth finds nothing left.
  for (const popup of [RewardModal, LevelUpModal, TollanProUpModal, TargetedCampaignModal, undefined])
    expect(await greeting()).toBe(popup);
});

test('goes on where the servers and the clipboard fail', async () => {
  // Valid JSON but no record, so it yields neither code nor token. The failed request counts as no
  // dialog, and the level-up is next in line.
  jest.mocked(clipboard.read).mockResolvedValue(' null ');
  jest.mocked(HomeApi.listDialogs).mockRejectedValue(new Error('offline'));
  expect(await greeting()).toBe(LevelUpModal);
});

test('shows nothing a second time when the phone cannot read what it has shown', async () => {
  jest.mocked(clipboard.read).mockResolvedValue('');
  // An unreadable count is taken as infinite and an unreadable flag as already set, so those
  // popups are held back. The level-up still comes, once.
  const reading = jest.spyOn(StorageUtils, 'readText').mockRejectedValue(new Error());
  expect([await greeting(), await greeting()]).toEqual([LevelUpModal, undefined]);
  // The setup doesn't renew this mock, so it would go on failing in the tests that follow.
  reading.mockRestore();
});

test('follows nobody who has left the page, and counts nothing as shown', async () => {
  jest.mocked(clipboard.read).mockResolvedValue('');
  isShown = false;
  // The reward is found, but greet checks the page before it calls the function that counts and
  // shows. The dialog's single showing is therefore still unused below.
  expect(await greeting()).toBeUndefined();
  isShown = true;
  expect(await greeting()).toBe(RewardModal);
});

test('an invitation waits until the page is in view again', async () => {
  isShown = false;
  // The greeting ends without waiting for the return; only the listener remains.
  expect(await greeting()).toBeUndefined();
  comeBack();
  expect(opened).toEqual([['RoomInvitationPage', { token: 't1' }]]);
});

// Each row gives the copied text, what is shown and what is kept. Only a token makes an
// invitation, which sends a guest to the sign-in. A code alone is kept, the number 12 as text,
// while the usual greetings go on. Objects and lists count as absent, and with neither code nor
// token nothing is stored.
test.each([
  ['{"token":"t1"}', ['TiktokLoginPage'], { token: 't1', code: null, source: null }],
  ['{"code":12,"source":"wa"}', RewardModal, { token: null, code: '12', source: 'wa' }],
  ['{"token":{"a":1},"code":["x"]}', RewardModal, { token: null, code: null, source: null }],
  ['5', RewardModal, { token: null, code: null, source: null }],
  ['Sinta, call me', RewardModal, { token: null, code: null, source: null }],
])('a guest who has copied %s', async (copied, shown, kept) => {
  await UserModel.saveToken('');
  jest.mocked(clipboard.read).mockResolvedValue(copied);
  expect(await greeting()).toEqual(shown);
  expect(AppModel.actLinkInfo).toEqual(kept);
});
