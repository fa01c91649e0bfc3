/*
 * Pins down how the three status fields of a request lead to the label on its card, the label on
 * its page and the parcel buttons.
 */
import type { ReceiveApply } from '../records';
import { cardState, detailState, isOnItsWay } from './applyState';

// Flags come as numbers and as booleans, and both must count. The last row sets all of them to
// show that checkStatus 2 outweighs the others.
test.each([
  ['under review', { checkStatus: 0 }, 'my.processed', 'my.processed', false],
  ['under review, but sent', { checkStatus: 0, sendStatus: 1 }, 'my.sent', 'my.processed', false],
  ['approved', { checkStatus: 1 }, 'my.processed', 'my.processed', false],
  ['sent', { checkStatus: 1, sendStatus: true }, 'my.sent', 'my.sent', true],
  ['received', { checkStatus: 1, sendStatus: 1, receiveStatus: 1 }, 'completed', 'completed', false],
  ['rejected', { checkStatus: 2, sendStatus: 1, receiveStatus: 1 }, 'fail', 'fail', false],
])('a request that is %s', (_, apply, card, detail, onItsWay) => {
  const request = apply as ReceiveApply;
  expect([cardState(request), detailState(request), isOnItsWay(request)]).toEqual([card, detail, onItsWay]);
});
