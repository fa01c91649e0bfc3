/*
 * Answers the community's one call with the same resource number, whoever asks and whatever they
 * send.
 */
import { Hono } from 'hono';
import { answer } from './answer';
import type { Api } from './session';
import type { World } from './world/World';

/** The community of both countries. */
export function community(_worlds: World[]) {
  return new Hono<Api>().post('/api/resource-niche', (c) => answer(c, { resourceId: 1 }));
}
