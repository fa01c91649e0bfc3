/*
 * Checks the sentence that monitorRule makes of a monitor, with its pieces joined by spaces: the
 * price clause by country and limits, then the order of the days.
 */
import { AppModel, type Country } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { NO_LIMIT } from '@/app/tools/noLimit';
import type { ProductMonitor } from '../records';
import { monitorRule } from './monitorRule';

const monitor = (changes: Partial<ProductMonitor>) =>
  ({ typeName: 'Snacks', calculateDays: 3, days: 7, minSaleIncreasedQuantity: 300, ...changes }) as ProductMonitor;

/**
 * Everything up to the price clause; its 3, 7 and 300 come from monitor().
 */
const RULE =
  'Category Snacks with increased sales for 3 day within the range of 7 days (excluding today) sold more than 300 products';

// A lower price of 0 is still told, as ฿0, but a missing one drops the whole clause.
test.each<[Country, number | undefined, number, string]>([
  ['ID', 0, 0, ''],
  ['ID', 10_000, 50_000, ', price range Rp10.000~Rp50.000'],
  ['TH', 0, 5000, ', price range ฿0~฿50'],
  ['TH', 1000, NO_LIMIT, ', price range ≥ ฿10'],
  ['TH', undefined, 5000, ''],
])('in %s, prices from %s to %s', (country, saleMinPrice, saleMaxPrice, clause) => {
  AppModel.setCountry(country);
  // Without a price the last piece is empty, and the join leaves a space that trim takes off.
  expect(monitorRule(monitor({ saleMinPrice, saleMaxPrice })).join(' ').trim()).toBe(RULE + clause);
});

test('in Thai, the days that are looked at come first', async () => {
  await I18n.changeLocale('th');
  expect(monitorRule(monitor({})).join(' ')).toContain('ภายใน 7 วัน (ไม่รวมวันนี้) และมีปริมาณการขายใหม่สะสม 3 วัน');
});
