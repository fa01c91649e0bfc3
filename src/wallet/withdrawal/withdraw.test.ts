import { RequestFailure } from '@/app/http/RequestFailure';
import { UserModel } from '@/app/session/UserModel';
import { WalletApi } from '../WalletApi';
import { type Outcome, withdraw } from './withdraw';

const SILENCE = -1;
const order = { coinCount: 100_000, withdrawAccountId: 7 };

/** What the server answers to each request in turn: a code, 0 for a success. */
function answerWith(...codes: number[]) {
  const sent: string[] = [];
  const answer = (name: string) => async () => {
    sent.push(name);
    const code = codes.shift();
    if (code) throw new RequestFailure(code, '');
  };
  jest.spyOn(WalletApi, 'checkWithdrawal').mockImplementation(answer('check'));
  jest.spyOn(WalletApi, 'withdraw').mockImplementation(answer('withdraw'));
  return sent;
}

let userId = 0;
beforeEach(() => UserModel.saveUserInfo({ userId: ++userId }));

test.each<[string, number[], Outcome[], string[]]>([
  ['succeeds', [0], ['sent'], ['withdraw']],
  ['is more than there is', [621, 0], ['tooMuch', 'sent'], ['withdraw', 'withdraw']],
  ['is the second of the day', [620, 620], ['refused', 'refused'], ['withdraw', 'withdraw']],
  ['has arrived without an answer', [SILENCE, 620], ['unknown', 'sentBefore'], ['withdraw', 'check']],
  ['has not arrived', [SILENCE, 0, 0], ['unknown', 'sent'], ['withdraw', 'check', 'withdraw']],
  ['arrives late', [SILENCE, 0, 620], ['unknown', 'sentBefore'], ['withdraw', 'check', 'withdraw']],
  [
    'gets no answer for long',
    [SILENCE, SILENCE, 500, 620],
    ['unknown', 'unknown', 'refused', 'sentBefore'],
    ['withdraw', 'check', 'check', 'check'],
  ],
])('a withdrawal that %s', async (_, codes, outcomes, requests) => {
  const sent = answerWith(...codes);
  for (const outcome of outcomes) expect(await withdraw(order)).toBe(outcome);
  expect(sent).toEqual(requests);
});

test('another user has nothing to do with it', async () => {
  const sent = answerWith(SILENCE, 0);
  await withdraw(order);
  UserModel.saveUserInfo({ userId: ++userId });
  expect(await withdraw(order)).toBe('sent');
  expect(sent).toEqual(['withdraw', 'withdraw']);
});
