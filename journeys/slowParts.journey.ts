/*
 * Makes one test of each row: it holds back the answer to one call and checks that text already on
 * the page keeps its place when the late part appears.
 */
import { expect, test } from './journey';

test.use({ role: 'tollan' });

for (const { name, call, late, below } of [
  { name: 'community', call: '/resource-niche', late: 'Bantu kami mengenalmu', below: 'Clara Wijayanti' },
  { name: 'MyFollowPage', call: '/following/buy_list', late: 'In progress', below: 'Follow history' },
  { name: 'TeamLimitPage', call: '/max_lower_count_config', late: '100 pax', below: /^Note: Team count/ },
  { name: 'TeamLimitPage', call: '/team/user_info', late: 'Add member', below: /^Note: Team count/ },
  { name: 'TollanPage', call: '/team/unbind_list', late: 'requests to leave your team', below: 'Wenlo Data' },
])
  test(`what comes late to ${name} from ${call} moves nothing that is read`, async ({ page, server }) => {
    server.rules.push({ path: call, delay: 1500 });
    await page.goto(`${server.hosts.app}/?pageName=${name}`);
    const read = page.getByText(below).first();
    await read.waitFor();
    // Must stay well below the delay of 1500 ms, or the late part could be there before the first
    // measurement.
    await page.waitForTimeout(500); // the rest of the page has come
    const place = await read.boundingBox();
    await page.getByText(late).first().waitFor();
    // Compares x, y, width and height exactly, so a shift of one pixel fails.
    expect(await read.boundingBox()).toEqual(place);
  });
