/*
 * Runs shareMyCode against a signed-in user and checks which one of three things it does: share,
 * name the limit or ask for a code. Both tables go the same way: signIn stores the record, a spy
 * stands in for the server's answer, and expectOutcome presses and looks. UserModel, the overlays
 * and the openShare mock are shared by the cases, so each case sets them anew.
 */
import { NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { UserApi } from '@/app/session/UserApi';
import type { UserInfo } from '@/app/session/UserInfo';
import { UserModel } from '@/app/session/UserModel';
import { openShare } from '@/app/share/openShare';
import { IncomeApi } from '@/income/IncomeApi';
import { Modal } from '@/ui/overlays/Modal';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { shareMyCode } from './shareMyCode';

jest.mock('@/app/share/openShare');

const page = { isFocused: () => true };

type Outcome = 'shares' | 'names the limit' | 'asks for a code';

test.each<[Partial<UserInfo>, [number, number | null] | 'no answer', Outcome]>([
  [{ bossStatus: true }, 'no answer', 'shares'],
  [{ upperUserId: 7 }, [4, 5], 'shares'],
  [{ upperUserId: 7 }, [5, 5], 'names the limit'],
  [{ upperUserId: 7 }, [5, null], 'shares'],
  [{ upperUserId: 7 }, 'no answer', 'shares'],
])('%j with a team of %s %s', async (record, team, outcome) => {
  await signIn(record);
  // For 'no answer' this takes two letters of the text, which does no harm, as the answer is then
  // a rejection and holds neither.
  const [lowerCount, maxLowerCount] = team;
  const answer =
    team === 'no answer'
      ? Promise.reject(new RequestFailure(NO_ANSWER, ''))
      : Promise.resolve({ lowerCount, maxLowerCount });
  jest.spyOn(IncomeApi, 'getFigures').mockReturnValue(answer as never);
  // The first case shares without asking for figures, so nobody else would handle its rejected
  // promise.
  answer.catch(() => {});
  await expectOutcome(outcome);
});

test.each<[string, Outcome, Promise<object | null>]>([
  ['has an agent', 'shares', Promise.resolve({ sysUserId: 7 })],
  ['has none', 'asks for a code', Promise.resolve(null)],
  ['may have one', 'shares', Promise.reject(new RequestFailure(NO_ANSWER, ''))],
])('who %s, which only the server knows, %s', async (_, outcome, agent) => {
  await signIn({ upperUserId: 0 });
  UserModel.setISInfo({ success: false });
  jest.spyOn(UserApi, 'getAgent').mockReturnValue(agent as never);
  await expectOutcome(outcome);
});

async function signIn(record: Partial<UserInfo>) {
  await UserModel.saveToken('token');
  await UserModel.saveUserInfo({ userId: 1, account: 'a1b2c3', ...record });
}

async function expectOutcome(outcome: Outcome) {
  for (const overlay of [Modal, PageOverlay]) overlay.hideNoAnimated();
  // Calls counted in the case before would otherwise pass for a share in this one.
  jest.mocked(openShare).mockClear();
  await shareMyCode(page);
  // The computed key comes last and overrides its own false, so the other two outcomes must stay
  // away.
  expect({
    shares: jest.mocked(openShare).mock.calls.length > 0,
    'names the limit': Modal.element !== null,
    'asks for a code': PageOverlay.element !== null,
  }).toEqual({ shares: false, 'names the limit': false, 'asks for a code': false, [outcome]: true });
}
