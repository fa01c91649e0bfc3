/*
 * Runs EligibilityRun against two mocked requests and a fake clock, so that tries and pauses can
 * be counted to the millisecond. Unless a test says otherwise, the marketplace is open and the
 * check succeeds; each test changes only the answers it is about.
 */
import { RequestFailure } from '@/app/http/RequestFailure';
import { ProductApi } from '../ProductApi';
import { EligibilityRun } from './EligibilityRun';

const status = jest.spyOn(ProductApi, 'getCreatorStatus');
const check = jest.spyOn(ProductApi, 'checkFreeSample');

const tiktokUser = { followers: 1200 };
/**
 * The message stays empty because the run goes by the code and the data alone.
 */
const refusal = (code: number, data?: unknown) => new RequestFailure(code, '', data);

beforeEach(() => {
  jest.useFakeTimers();
  // The reset also drops call counts and one-time answers that a test has left unused, which would
  // otherwise leak into the next one.
  status.mockReset().mockResolvedValue({ creatorStatus: true });
  check.mockReset().mockResolvedValue({ tiktokUser });
});

afterEach(() => jest.useRealTimers());

/** Decides, however long that takes. */
async function decide(statusIsKnown = false, run = new EligibilityRun(7)) {
  const decision = run.decide(statusIsKnown);
  // The clock has to move before the decision is awaited, or a run that pauses would never go on.
  // 60000 ms is far more than the four pauses of 2000 ms that five tries need.
  await jest.advanceTimersByTimeAsync(60000);
  return decision;
}

test('who has the creator marketplace and meets the conditions is eligible', async () => {
  expect(await decide()).toEqual({ eligible: true, tiktokUser });
  expect(check).toHaveBeenCalledWith({ goodsId: 7 });
});

test('a status that is known already is not asked for', async () => {
  expect(await decide(true)).toEqual({ eligible: true, tiktokUser });
  expect(status).not.toHaveBeenCalled();
});

test('a status that stays undecided is asked for five times, two seconds apart', async () => {
  status.mockResolvedValue({ creatorStatus: false });
  const decision = new EligibilityRun(7).decide(false);
  // The requests go out at 0, 2000, 4000, 6000 and 8000 ms, so 7999 ms see four of them. The fifth
  // ends the run without a further pause.
  await jest.advanceTimersByTimeAsync(7999);
  expect(status).toHaveBeenCalledTimes(4);
  await jest.advanceTimersByTimeAsync(1);
  expect(await decision).toBe('undecided');
  expect(status).toHaveBeenCalledTimes(5);
});

test('a check that keeps asking for a status that is known gives up as well', async () => {
  // Each refusal with 814 sends the run back to the status, which is known at once. Only the
  // shared count of tries ends this circle.
  check.mockRejectedValue(refusal(814));
  expect(await decide()).toBe('undecided');
  expect(check).toHaveBeenCalledTimes(5);
});

test('undecided answers of both kinds count together', async () => {
  // Three tries lead to an open marketplace, then the check answers 814, and the two tries that
  // are left find nothing: 3 + 2 = 5.
  status.mockResolvedValueOnce({}).mockResolvedValueOnce({}).mockResolvedValueOnce({ creatorStatus: true });
  status.mockResolvedValue({});
  check.mockRejectedValue(refusal(814));
  expect(await decide()).toBe('undecided');
  expect(status).toHaveBeenCalledTimes(5);
});

test.each([
  ['a final status without the marketplace', { creatorStatus: false, updateStatus: 1 }, 'noMarketplace'],
  ['no TikTok name', refusal(613), 'noTiktokName'],
  ['a broken connection', refusal(-1), 'failed'],
])('%s ends it at once', async (_, answer, expected) => {
  // One row throws and another returns, so both the failed and the answered request pass through
  // the same test.
  status.mockImplementation(async () => {
    if (answer instanceof RequestFailure) throw answer;
    return answer;
  });
  expect(await decide()).toBe(expected);
  expect(status).toHaveBeenCalledTimes(1);
  expect(check).not.toHaveBeenCalled();
});

// Figures in the data make even the unlisted code 999 a verdict; without them it is a failure. 816
// is a verdict by its code alone, so there the figures may be missing and become an empty record.
test.each([
  [810, undefined, 'silent'],
  [812, undefined, 'discontinued'],
  [813, undefined, 'outOfStock'],
  [815, { tiktokUser }, { eligible: false, tiktokUser }],
  [999, { tiktokUser }, { eligible: false, tiktokUser }],
  [816, null, { eligible: false, tiktokUser: {} }],
  [999, null, 'failed'],
  [-1, undefined, 'failed'],
])('a check refused with code %s and data %j', async (code, data, expected) => {
  check.mockRejectedValue(refusal(code, data));
  expect(await decide()).toEqual(expected);
});

test.each(['while a request is out', 'between two requests'])('nothing happens after an end %s', async (moment) => {
  status.mockResolvedValue({});
  const run = new EligibilityRun(7);
  const decided = jest.fn();
  // Not awaited, since the promise of an ended run stays pending and the test would hang. The mock
  // tells whether it was settled after all.
  run.decide(false).then(decided);
  // 1000 ms is halfway through the pause after the first request. In the other case the run ends
  // before its first answer has been handled.
  if (moment === 'between two requests') await jest.advanceTimersByTimeAsync(1000);
  run.end();
  await jest.advanceTimersByTimeAsync(60000);
  expect(status).toHaveBeenCalledTimes(1);
  expect(decided).not.toHaveBeenCalled();
  // An ended run must not leave its pause behind as a timer.
  expect(jest.getTimerCount()).toBe(0);
});
