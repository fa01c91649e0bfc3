import { Hono } from 'hono';

/** A site that has nothing to do with Vantaro and would like to know its users' sessions. */
export function stranger() {
  return new Hono().get('*', (c) => c.html('<!doctype html><title>Stranger</title><p>Some other site.</p>'));
}
