import { Hono } from 'hono';

/** The web pages that the application shows: agreements, and pages that talk to it. */
export function admin() {
  return new Hono().get('/agree/:page', (c) =>
    c.html('<!doctype html><title>Vantaro</title><h1>Vantaro</h1><p>The agreement between a creator and Vantaro.</p>'),
  );
}
