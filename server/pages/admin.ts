import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import type { Control } from '../Control';
import { settings } from '../settings';
import type { World } from '../world/World';
import { agreement } from './agreements';
import { readSession } from './readSession';
import { askButton, webPage } from './webPage';

/** The web pages of the admin host: agreements, what shared links lead to, and pages that talk to the application. */
export function admin({ shortened }: Control, worlds: World[]) {
  const people = worlds.flatMap(({ people }) => people);

  /** A product of the country that the address names. */
  function productOf(c: Context, id?: string) {
    const country = c.req.query('locale')?.slice(-2) ?? 'ID';
    const world = worlds.find((world) => world.country === country);
    return world?.market[Number(id) - 1]?.goods;
  }

  /** A notification's page. The address says who reads it. */
  function notice(c: Context) {
    const goods = productOf(c, c.req.param('id'));
    if (!goods) return c.notFound();
    const { id, productName, productImage, productLink } = goods;
    const content = html`<img src="${productImage}" /><h1>${productName}</h1>
      <p>Picked for ${c.req.query('name') || 'you'}</p>
      ${askButton('Add to showcase', { actionType: 0, productLink, id })}
      ${askButton('See the product', { actionType: 1, redirectUrl: { pageName: 'GoodDetail', id } })}`;
    return c.html(webPage('Fast-selling', content));
  }

  /** Everything that a page can do for the signed-in user. */
  function session(c: Context) {
    const encrypted = c.req.url.match(/token=([^&]*)/)?.[1];
    const token = encrypted && readSession(encrypted);
    const person = people.find((person) => token && person.token === token);
    const share = { shareUrl: c.req.url.replace(/[?&]token=.*/, ''), shareTitle: 'Vantaro for creators' };
    const content = html`<h1>Hello, ${person?.profile.name ?? 'nobody'}</h1>
      ${askButton('Sign in', { actionType: 0 })}
      ${askButton('Open TikTok', { actionType: 1, tiktokScheme: 'snssdk1233://feed' })}
      ${askButton('Open a product', { actionType: 2, redirectUrl: { pageName: 'GoodDetail', id: 5 } })}
      ${askButton('Offer sharing', { actionType: 4, showShare: true, ...share })}
      ${askButton('Share now', { actionType: 5, ...share })}
      ${askButton('Close', { actionType: 3 })}`;
    return c.html(webPage('Session', content));
  }

  /** Whoever accepts is led into the application with the inviter's code, and the token of a room of the prize ladder. */
  function invitation(c: Context) {
    const { code = '', token } = c.req.query();
    const inviter = people.find(({ profile }) => profile.account === code);
    const params = new URLSearchParams({ pageName: 'InviteHallPage', code, ...(token && { token }) });
    const content = html`<h1>${inviter?.profile.name ?? 'Vantaro'} invites you</h1>
      <a class="button" href="${worlds[0]?.hosts.app}/?${params}">Join in Vantaro</a>`;
    return c.html(webPage('Vantaro', content));
  }

  function product(c: Context) {
    const goods = productOf(c, c.req.query('id'));
    if (!goods) return c.notFound();
    return c.html(webPage('Vantaro', html`<img src="${goods.productImage}" /><h1>${goods.productName}</h1>`));
  }

  /** TikTok returns to web pages only. This one leads on into the application, with all that TikTok said. */
  function returnFromTiktok(c: Context) {
    // In the browser version TikTok's page lies in a frame, which opens no other application.
    const isFramed = c.req.header('sec-fetch-dest') === 'iframe';
    if (!isFramed) return c.redirect(`vantaro://oauthresponse${new URL(c.req.url).search}`);
    const content = html`<script>post({ link: 'vantaro://oauthresponse' + location.search })</script>`;
    return c.html(webPage('Vantaro', content));
  }

  return new Hono()
    .get(`${settings.EXPO_PUBLIC_TIKTOK_RETURN_PAGE}`, returnFromTiktok)
    .get('/', (c) => c.html(webPage('Vantaro', html`<h1>Vantaro</h1>`))) // where TikTok's web page returns to
    .get('/agree/:page', (c) => c.html(agreement(c.req.param('page'))))
    .get('/notice/:id', notice)
    .get('/session', session)
    .get('/app/newUserAuthorize', invitation)
    .get('/app/affiliate', invitation)
    .get('/app/goods', product)
    .get('/s/:number', (c) => c.redirect(shortened[Number(c.req.param('number')) - 1] ?? '/'));
}
