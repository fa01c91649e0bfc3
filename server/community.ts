import { Hono } from 'hono';
import type { Api } from './session';
import type { World } from './world/World';

/** The community of both countries. */
export function community(_worlds: World[]) {
  return new Hono<Api>();
}
