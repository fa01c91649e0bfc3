/*
 * Checks which links are passed on to the mocked `openAddress` and which are refused.
 */
import { openAddress } from '@/platform/openAddress';
import { TikTokHelper } from './TikTokHelper';

jest.mock('@/platform/openAddress');
jest.useFakeTimers(); // the toasts'

// After the host only "/", "?", "#" or the end may follow, which rules out "@" and ".evil". Before
// it only whole subdomains may stand, which rules out "eviltiktok.com".
test.each([
  ['tiktok://', true],
  ['snssdk1180://ec/pdp?id=1', true],
  ['https://vt.tiktok.com/abc', true],
  ['https://tiktok.com', true],
  ['https://tiktok.com@evil.example/', false],
  ['https://tiktok.com.evil.example/', false],
  ['https://eviltiktok.com/', false],
  ['http://www.tiktok.com/', false],
  ['tel:110', false],
  ['intent://tiktok.com/#Intent;end', false],
])('%s is one of TikTok: %p', async (link, isOpened) => {
  // Calls add up over the rows, so the count starts afresh.
  jest.mocked(openAddress).mockClear();
  expect(await TikTokHelper.openTiktokAppSchema(link)).toBe(isOpened);
  expect(openAddress).toHaveBeenCalledTimes(isOpened ? 1 : 0);
});
