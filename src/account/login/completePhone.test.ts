/*
 * Pins the order: plus signs go first, then zeros, so "0+812" keeps its plus.
 */
import { completePhone } from './completePhone';

test.each([
  ['++0812', '812'],
  ['+62812', '62812'],
  ['000', ''],
  ['0+812', '+812'],
])('%s is sent as "%s"', (typed, sent) => expect(completePhone(typed)).toBe(sent));
