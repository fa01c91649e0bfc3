/*
 * Checks how amounts are written and that the table of kinds is complete.
 */
import { AppModel } from '@/app/AppModel';
import { type IncomeRecord, IncomeRecordType as Type } from '../records';
import { amountOf, kindOf } from './recordKinds';

// A number and a string must read alike. The prize is negative without being a withdrawal, so its
// minus stays behind the unit.
test.each([
  [Type.withdrawal, -150000, '-Rp150.000'],
  [Type.withdrawal, '-150000', '-Rp150.000'],
  [Type.returnedWithdrawal, 150000, 'Rp150.000'],
  [Type.prize, -500, 'Rp-500'],
])('of kind %i, %p reads %s', (type, value, text) => {
  // The unit and the point between the thousands depend on the country.
  AppModel.setCountry('ID');
  expect(amountOf({ type, value } as IncomeRecord)).toBe(text);
});

// A type added to `IncomeRecordType` without an entry in `kinds` fails here.
test('every kind of record has a name and a page, and an unknown one has neither', () => {
  for (const type of Object.values(Type)) expect(kindOf({ type } as IncomeRecord)).toBeDefined();
  expect(kindOf({ type: -1 } as IncomeRecord)).toBeUndefined();
});
