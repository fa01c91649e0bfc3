/*
 * Answers questions about versions and support and shortens links, with all changeable state held
 * in the control that is passed in.
 */
import { Hono } from 'hono';
import { answer } from '../answer';
import type { Control } from '../Control';
import type { Api } from '../session';

/** What the application itself asks, whoever uses it. */
export function common(control: Control) {
  return new Hono<Api>()
    .get('/app_version', (c) => {
      // Read on each request, so a change in the control shows at once. Both platforms get the
      // same version.
      const version = control.published;
      const news = { id: 'Halaman produk lebih cepat\nPerbaikan kecil di dompet' };
      return answer(c, {
        androidMinVersion: control.oldestAllowed,
        androidVersion: version,
        androidUpdateContent: news,
        iosMinVersion: control.oldestAllowed,
        iosVersion: version,
        iosUpdateContent: news,
      });
    })
    .get('/customer_service', (c) => answer(c, JSON.stringify({ whatsapp: ['81255501234'], line: ['vantaro.help'] })))
    .post('/url/create_short_url', async (c) => {
      const { longUrl } = await c.req.json();
      // push returns the new length, so the first link ends in /s/1 and the second in /s/2. The
      // number is the link's position counted from 1.
      return answer(c, `${new URL(longUrl).origin}/s/${control.shortened.push(longUrl)}`);
    });
}
