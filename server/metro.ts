import type { Server } from 'node:http';
import { connect } from 'node:net';

/** Joins the page to Metro by the connection on which it tells of changes. */
export function passChanges(server: Server, metro: string) {
  server.on('upgrade', ({ method, url, rawHeaders }, page, head) => {
    const upstream = connect(Number(new URL(metro).port), 'localhost', () => {
      const headers = rawHeaders.map((text, index) => text + (index % 2 ? '\r\n' : ': ')).join('');
      upstream.write(`${method} ${url} HTTP/1.1\r\n${headers}\r\n`);
      upstream.write(head);
      upstream.pipe(page).pipe(upstream);
    });
    upstream.on('error', () => page.destroy());
    page.on('error', () => upstream.destroy());
  });
}
