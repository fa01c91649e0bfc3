import type { Page } from '@/app/navigation/Routes';
import { type Change, submit } from '@/app/requests/submit';
import type { FollowingRecord } from '../records';

type Message = Pick<Change<unknown>, 'content' | 'send' | 'hasArrived' | 'success' | 'refusal'>;

/**
 * Tells the server something about a follow. An appeal and following again lead to the same state, which proves neither: only
 * who was followed can look whether it has arrived.
 */
export const tellAboutFollow = ({ id }: FollowingRecord, page: Page, message: Message) =>
  submit(page, { ...message, name: `tell about follow ${id}` });
