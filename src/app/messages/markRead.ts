import { succeeds } from '../requests/succeeds';
import { MessageApi } from './MessageApi';

/** Nobody waits for it: a message for which this fails stays unread, and comes again. */
export const markRead = (id: number) => succeeds(MessageApi.markRead(id));
