/*
 * Shows a creator's TikTok profile as a page and takes the changes made on it. The query says who
 * is looking, by token in `as`, and whose profile it is. The page's controls post back to the same
 * address, and the POST route changes the people of the worlds directly, so the next GET shows the
 * result.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { Refusal } from './answer';
import { webPage } from './pages/webPage';
import type { World } from './world/World';

/** TikTok's app on the phone, as far as creators need it: they follow somebody, and say who may see whom they follow. */
export function tiktokApp(worlds: World[]) {
  const people = worlds.flatMap(({ people }) => people);

  return new Hono()
    .get('/', (c) => {
      const { as, profile } = c.req.query();
      // Without the check of `as`, a missing one would match the first person who has no token.
      const user = people.find(({ token }) => as && token === as);
      // An unknown profile falls back to the user's own, which has no follow button.
      const shown = people.find((person) => person.profile.tiktok === profile) ?? user;
      const follows = shown && user?.follows.has(shown);
      // `value` is an expression that the browser evaluates at the click. The empty address keeps
      // the page's query, so `as` and `profile` reach the POST route.
      const change = (name: string, value: string) =>
        `fetch('', { method: 'POST', body: JSON.stringify({ ${name}: ${value} }) })`;
      return c.html(
        webPage(
          'TikTok',
          html`<style>
              img { display: block; width: 96px; margin: 24px auto 12px; border-radius: 50% }
              h1, p { text-align: center }
              [aria-pressed=true] { background: #f1f1f3; color: #252525 }
              [aria-pressed=true]::before { content: '✓ ' }
            </style>
            ${shown && html`<img src="${shown.profile.head}" alt="" /><h1>${shown.profile.name}</h1><p>@${shown.profile.tiktok}</p>`}
            ${
              user &&
              shown !== user &&
              html`<button
                aria-pressed="${follows}"
                onclick="this.ariaPressed = this.ariaPressed !== 'true'; ${change('follows', "this.ariaPressed === 'true'")}"
              >Follow on TikTok</button>`
            }
            ${
              user &&
              html`<label><input type="checkbox" ${user.showsFollows && 'checked'} onchange="${change('showsFollows', 'this.checked')}" />
              Everybody sees whom I follow</label>`
            }`,
        ),
      );
    })
    .post('/', async (c) => {
      const { as, profile } = c.req.query();
      const user = people.find(({ token }) => as && token === as);
      if (!user) throw new Refusal(401);
      const { follows, showsFollows = user.showsFollows } = await c.req.json();
      const shown = people.find((person) => person.profile.tiktok === profile);
      // The page sends one field at a time. An absent `follows` changes nothing, while `false`
      // unfollows.
      if (shown && follows !== undefined) follows ? user.follow(shown) : user.unfollow(shown);
      user.showsFollows = showsFollows;
      return c.body(null, 204);
    });
}
