import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import type { Control } from '../Control';
import type { World } from '../world/World';
import { agreements } from './agreements';
import { readSession } from './readSession';
import { askButton, webPage } from './webPage';

/** The web pages of the admin host: agreements, what links lead to, and pages that talk to the application. */
export function admin({ shortened }: Control, worlds: World[]) {
  const people = worlds.flatMap(({ people }) => people);
  const productOf = (c: Context, id = '') => {
    const [indonesia, thailand] = worlds;
    const world = c.req.query('locale')?.endsWith('TH') ? thailand : indonesia;
    return world?.market[Number(id) - 1]?.goods ?? notFound;
  };

  return (
    new Hono()
      .get('/agree/:page', (c) => {
        const [country = 'id', page = ''] = c.req.param('page').replace('.html', '').split('_');
        const [title, ...paragraphs] = agreements[country === 'th' ? 'th' : 'id'][page] ?? ['Vantaro'];
        return c.html(webPage(title ?? '', html`<h1>${title}</h1>${paragraphs.map((text) => html`<p>${text}</p>`)}`));
      })

      .get('/s/:number', (c) => c.redirect(shortened[Number(c.req.param('number')) - 1] ?? '/'))
      .get('/app/newUserAuthorize', (c) => {
        const inviter = people.find(({ profile }) => profile.account === c.req.query('code'));
        return c.html(webPage('Vantaro', html`<h1>${inviter?.profile.name ?? 'Vantaro'} invites you</h1>`));
      })
      .get('/app/goods', (c) => {
        const { productName, productImage } = productOf(c, c.req.query('id'));
        return c.html(webPage('Vantaro', html`<img src="${productImage}" /><h1>${productName}</h1>`));
      })

      // Of a notification. The address says who reads it.
      .get('/notice/:id', (c) => {
        const { id, productName, productImage, productLink } = productOf(c, c.req.param('id'));
        const page = { pageName: 'GoodDetail', id };
        return c.html(
          webPage(
            'Fast-selling',
            html`<img src="${productImage}" /><h1>${productName}</h1>
            <p>Picked for ${c.req.query('name') || 'you'}</p>
            ${askButton('Add to showcase', { actionType: 0, productLink, id })}
            ${askButton('See the product', { actionType: 1, redirectUrl: page })}`,
          ),
        );
      })

      // Everything that a page can do for the signed-in user.
      .get('/session', (c) => {
        const encrypted = c.req.url.match(/token=([^&]*)/)?.[1];
        const token = encrypted && readSession(encrypted);
        const person = people.find((person) => token && person.token === token);
        const share = { shareUrl: c.req.url.replace(/[?&]token=.*/, ''), shareTitle: 'Vantaro for creators' };
        return c.html(
          webPage(
            'Session',
            html`<h1>Hello, ${person?.profile.name ?? 'nobody'}</h1>
            ${askButton('Sign in', { actionType: 0 })}
            ${askButton('Open TikTok', { actionType: 1, tiktokScheme: 'snssdk1233://feed' })}
            ${askButton('Open a product', { actionType: 2, redirectUrl: { pageName: 'GoodDetail', id: 5 } })}
            ${askButton('Offer sharing', { actionType: 4, showShare: true, ...share })}
            ${askButton('Share now', { actionType: 5, ...share })}
            ${askButton('Close', { actionType: 3 })}`,
          ),
        );
      })
  );
}

const notFound = { id: 0, productName: 'Vantaro', productImage: '', productLink: '' };
