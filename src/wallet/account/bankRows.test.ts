/*
 * Checks how banks are grouped under initials and when popular ones are repeated on top.
 */
import type { BankEntry } from '../records';
import { bankRows } from './bankRows';

const bank = (name: string, sort = 0): BankEntry => ({ id: 1, name, code: '', sort });
const banks = [bank('merapi', 2), bank('Bahtera'), bank('7 Pelita'), bank('baruna', 1), bank(''), bank('Bakti')];
/**
 * Banks become arrays and headings stay strings, so the two can't be confused.
 */
const rowsOf = (showHot: boolean) =>
  bankRows(banks, showHot).map((row) => (typeof row === 'string' ? row : [row.name]));

const all = ['#', [''], '7', ['7 Pelita'], 'B', ['Bahtera'], ['baruna'], ['Bakti'], 'M', ['merapi']];

test('banks stand under their initials in the server’s order, large and small letters together', () => {
  expect(rowsOf(false)).toEqual(all);
});

test('popular banks stand above all others, too', () => {
  // 'baruna' precedes 'merapi' by its initial. In the next check nothing is popular, which leaves
  // one heading and one bank.
  expect(rowsOf(true)).toEqual(['hot', ['baruna'], ['merapi'], ...all]);
  expect(bankRows([bank('Merapi')], true)).toHaveLength(2);
});
