import type { ReceiveApply } from '../records';

/** How far a request has come, as its card says it. */
export function cardState({ checkStatus, sendStatus, receiveStatus }: ReceiveApply) {
  if (checkStatus === 2) return 'fail';
  if (receiveStatus) return 'completed';
  return sendStatus ? 'my.sent' : 'my.processed';
}

/** The same on its own page, where a request under review is never on its way. */
export const detailState = (apply: ReceiveApply) =>
  apply.checkStatus === 2 || (apply.checkStatus === 1 && apply.sendStatus) ? cardState(apply) : 'my.processed';

/** Whether there is a parcel to be tracked and received. */
export const isOnItsWay = (apply: ReceiveApply) => detailState(apply) === 'my.sent';
