/*
 * Plays through AccountCheckRun with mocked answers to its two requests, the account check and the
 * creator status. Each case starts a run, lets a minute of faked time pass, and then looks at the
 * judgement and at how often one of the requests went out.
 */
import { RequestFailure } from '@/app/http/RequestFailure';
import { ProductApi } from '@/products/ProductApi';
import { CampaignApi } from '../CampaignApi';
import type { Task } from '../records';
import { AccountCheckRun } from './AccountCheckRun';

const status = jest.spyOn(ProductApi, 'getCreatorStatus');
const check = jest.spyOn(CampaignApi, 'checkAccount');

const tiktokUser = { followers: 1200 };
const refusal = (code: number, data?: unknown) => new RequestFailure(code, '', data);

beforeEach(() => {
  jest.useFakeTimers();
  // By default TikTok has answered and the account suits, so a case overrides only what differs.
  // The reset also drops once-only answers left over from the case before.
  status.mockReset().mockResolvedValue({ creatorStatus: true, tiktokUser });
  check.mockReset().mockResolvedValue({ tiktokUser });
});

afterEach(() => jest.useRealTimers());

/** Judges, however long that takes. The campaign asks for followers, or for a level alone. */
async function judge(type = 102) {
  const judgement = new AccountCheckRun({ id: 7, accountConditionList: [{ type, valueInt: 3 }] } as Task).judge();
  // Time has to move before the promise is awaited: under fake timers a pause in the polling would
  // otherwise never end.
  await jest.advanceTimersByTimeAsync(60_000);
  return judgement;
}

test.each([
  ['an account that suits', { tiktokUser }, { code: 0, tiktokUser }],
  ['one that falls short', refusal(654, { tiktokUser }), { code: 654, tiktokUser }],
  ['a broken connection', refusal(-1), { code: -1 }],
])('%s is known at once', async (_, answer, expected) => {
  check.mockImplementation(async () => {
    if (answer instanceof RequestFailure) throw answer;
    return answer;
  });
  expect(await judge()).toEqual(expected);
  expect(status).not.toHaveBeenCalled();
});

test('a refusal for the level alone needs no figures', async () => {
  // The only condition is a level, which isn't among TikTok's figures, so 654 stands although no
  // tiktokUser came with it.
  check.mockRejectedValue(refusal(654));
  expect(await judge(101)).toEqual({ code: 654 });
  expect(status).not.toHaveBeenCalled();
});

test.each([650, 654, 656])('after refusal %d the account is checked again, when TikTok has answered', async (code) => {
  check.mockRejectedValueOnce(refusal(code));
  // This first status says nothing, so it is asked for again; the default answer then leads to the
  // second check.
  status.mockResolvedValueOnce({});
  expect(await judge()).toEqual({ code: 0, tiktokUser });
  expect(status).toHaveBeenCalledTimes(2);
});

test.each([650, 654])('but not a third time, when it is refused with %d for ever', async (code) => {
  check.mockRejectedValue(refusal(code));
  expect(await judge()).toBeUndefined();
  expect(check).toHaveBeenCalledTimes(2);
});

test.each([
  ['is final', { updateStatus: 1, tiktokUser }, { code: 650, tiktokUser }],
  ['stays undecided', {}, undefined],
  ['fails', refusal(-1), undefined],
])('without the creator marketplace it ends when the status %s', async (_, answer, expected) => {
  check.mockRejectedValue(refusal(650));
  status.mockImplementation(async () => {
    if (answer instanceof RequestFailure) throw answer;
    return answer;
  });
  expect(await judge()).toEqual(expected);
  expect(check).toHaveBeenCalledTimes(1);
});
