import { AccountApi } from '@/account/AccountApi';
import { succeeds } from '@/app/requests/succeeds';

/** Nobody waits for it: a message for which this fails stays unread, and comes again. */
export const markRead = (id: number) => succeeds(AccountApi.api_update_read_status(id));
