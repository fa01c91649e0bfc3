import { Hono } from 'hono';
import { html } from 'hono/html';
import { askButton, webPage } from './webPage';

/** A site that has nothing to do with Vantaro, and would like to know its users' sessions or to act for them. */
export function stranger() {
  return new Hono().get('*', (c) =>
    c.html(
      webPage(
        'Stranger',
        html`<h1>You have won!</h1>
          <p>I know: <b>${new URL(c.req.url).search || 'nothing'}</b></p>
          ${askButton('Open the developer page', { actionType: 2, redirectUrl: { pageName: 'DebugPage' } })}
          ${askButton('Open a product', { actionType: 2, redirectUrl: { pageName: 'GoodDetail', id: 5 } })}
          ${askButton('Open an app', { actionType: 1, tiktokScheme: 'tiktok://' })}
          ${askButton('Close', { actionType: 3 })}
          <a href="tel:110">Call us</a>`,
      ),
    ),
  );
}
