/*
 * Runs `withdraw` against a scripted server and checks two things: the text that the user sees and
 * the requests that were made, in order. The codes are used up one by one, so [0, NO_ANSWER, 620]
 * means that the check passes, the withdrawal gets no answer and the second check reports one made
 * today.
 */
import { NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UserModel } from '@/app/session/UserModel';
import { Toast } from '@/ui/overlays/Toast';
import { WalletApi } from '../WalletApi';
import { withdraw } from './withdraw';

const MAY_HAVE_ARRIVED = expect.stringContaining('may have gone through');

/** What the server answers to each request in turn: a code, 0 for a success. */
function answerWith(codes: number[]) {
  const sent: string[] = [];
  const answer = (name: string) => async () => {
    // Noted before the answer, so that refused requests are in the list, too.
    sent.push(name);
    const code = codes.shift();
    if (code) throw new RequestFailure(code, '');
  };
  jest.spyOn(WalletApi, 'checkWithdrawal').mockImplementation(answer('check'));
  jest.spyOn(WalletApi, 'withdraw').mockImplementation(answer('withdraw'));
  return sent;
}

beforeEach(() => {
  jest.spyOn(NavigationService, 'isOpen').mockReturnValue(false);
  UserModel.userInfo = { userId: 1 };
  // `Toast` is shared by all cases; a text left from the one before could let the next pass
  // wrongly.
  Toast.closeToast();
});

test.each([
  ['succeeds', [0, 0], 'Under Verification', ['check', 'withdraw']],
  ['is more than there is', [0, 621], 'Insufficient balance.', ['check', 'withdraw']],
  ['is refused', [0, 500], 'Withdrawal Failed', ['check', 'withdraw']],
  ['may not be made today', [620], 'You can make one withdrawal within 24 hours', ['check']],
  ['nobody knows to be possible', [NO_ANSWER], 'Withdrawal Failed', ['check']],
  ['has arrived without an answer', [0, NO_ANSWER, 620], 'Under Verification', ['check', 'withdraw', 'check']],
  ['has perhaps arrived', [0, NO_ANSWER, 0], MAY_HAVE_ARRIVED, ['check', 'withdraw', 'check']],
])('a withdrawal that %s', async (_, codes, text, requests) => {
  const sent = answerWith(codes);
  // Out of focus, `explain` returns the once-a-day text and doesn't go to the ledger.
  const page = { navigation: { isFocused: () => false }, route: { name: 'WithdrawalPage' } };
  await withdraw(page, { coinCount: 100_000, withdrawAccountId: 7 });
  expect(Toast.text).toEqual(text);
  expect(sent).toEqual(requests);
});
