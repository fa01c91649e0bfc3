import { Hono } from 'hono';
import { answer } from '../answer';
import type { Api } from '../session';

/** The community of both countries. */
export function community() {
  return new Hono<Api>().post('/api/resource-niche', (c) => answer(c, { resourceId: 1 }));
}
