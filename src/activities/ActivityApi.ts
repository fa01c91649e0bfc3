import { HttpHelper } from '@/app/http/HttpHelper';

export const ActivityApi = {
  /** The user's room of an activity; the newest one with `sort` 1. */
  api_room_list: (query: { sort: number }) =>
    HttpHelper.get<{ list: { id: number }[] }>('/api/level/room_list', { page: 1, limit: 1, ...query }),
};
