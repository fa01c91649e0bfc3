/*
 * Checks which steps each pair of statuses gives, newest first, by writing every step as one line
 * of text. The submission is expected last in each case.
 */
import { stepsOf } from './stepsOf';

const info = {
  value: 100_000,
  accountNumber: '1234567890',
  remark: 'Wrong name',
  withdrawErrorRemark: 'Account closed',
  createTime: '01/02/2025 08:00:00',
  updateTime: '03/02/2025 09:30:00',
};

test.each([
  ['under review', 0, 1, ['passCheck: ']],
  ['approved', 1, 0, ['passCheck: ']],
  ['denied', 2, 1, ['withdrawDenied, failed: Wrong name']],
  ['transferred', 1, 1, ['successTransfer: 03 Feb 2025 09:30:00', 'passCheck: ']],
  ['returned by the bank', 1, 2, ['failTransfer, failed: Account closed', 'passCheck: ']],
])('a withdrawal that is %s', (_, checkStatus, withdrawStatus, steps) => {
  // A step without text ends in a bare colon, as in 'passCheck: '. The dates are read day first:
  // '03/02/2025' becomes 03 Feb.
  const shown = stepsOf({ ...info, checkStatus, withdrawStatus }).map(
    ({ title, failed, text = '' }) => `${title.replace('myIncome.', '')}${failed ? ', failed' : ''}: ${text}`,
  );
  expect(shown).toEqual([...steps, 'allPass: 01 Feb 2025 08:00:00 (Funds will arrive within 3-5 business days)']);
});
