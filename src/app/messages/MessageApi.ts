import type { PageQuery, PageResult } from '@/app/requests/Pager';
import { HttpHelper } from '../http/HttpHelper';

/** A notification, as the server keeps it. */
export type MessageItem = {
  id: number;
  title: string;
  content: string;
  imgUrl: string;
  /** As "DD/MM/yyyy HH:mm:ss". */
  createTime: string;
  readStatus: boolean;
  /** Where a tap leads: a web address, or a route as JSON. Its params may name the oldest version that has the route. */
  redirectUrl: string;
};

/** Which messages: the notifications page lists all, a ticker the unread ones of its kind and place. */
type MessageQuery = PageQuery & { type?: number; site?: number; readStatus?: 0 };

export const MessageApi = {
  list: (query: MessageQuery) => HttpHelper.get<PageResult<MessageItem>>('/api/message/list', query),

  countUnread: () => HttpHelper.get<{ totalCount: number }>('/api/message/unread_count'),

  markRead: (messageId: number) =>
    HttpHelper.report('/api/message/update_read_status', { messageId, readStatus: true }),
};
