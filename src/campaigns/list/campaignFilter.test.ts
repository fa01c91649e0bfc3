/*
 * Checks how a filter becomes the server's query, and how the preset ranges are labelled.
 */
import { AppModel } from '@/app/AppModel';
import { NO_LIMIT } from '@/app/tools/noLimit';
import { type CampaignFilter, filterQuery, NO_FILTER, SCALES } from './campaignFilter';

// Each filter is laid over `NO_FILTER`. `toEqual` ignores keys that are undefined, so the
// `minGrade` that `filterQuery` leaves undefined without a level still matches `{}`.
test.each<[string, Partial<CampaignFilter>, object]>([
  ['nothing', {}, {}],
  ['one bound alone', { followers: { min: 500 }, sales: { max: 500 } }, {}],
  ['from 0 on', { followers: { min: 0, max: 30_000 } }, { minFollowers: 0, maxFollowers: 30_000 }],
  ['a level, which has no highest one', { level: { min: 2, max: 3 } }, { minGrade: 2 }],
  ['sales, in hundredths', { sales: { min: 30, max: NO_LIMIT } }, { minGmv: 3000, maxGmv: 100 * NO_LIMIT }],
])('asks for %s', (_, filter, query) => {
  AppModel.country = 'TH';
  expect(filterQuery({ ...NO_FILTER, ...filter })).toEqual(query);
});

// Preset 1 runs from the second bound to the third, 30,000 to 60,000. The last level has 3 as both
// its ends, hence 'L3' without a sign.
test('the presets name their ranges', () => {
  const labels = ({ presets, label }: (typeof SCALES)['level']) => presets.map(label);
  expect(labels(SCALES.followers)[1]).toBe('30K - 60K');
  expect(labels(SCALES.sales)[1]).toBe('30K-60K');
  expect(labels(SCALES.level)).toEqual(['≥ L1', '≥ L2', 'L3']);
});
