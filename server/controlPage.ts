/*
 * Serves a page for trying the application and the calls by which that page, or a script, changes
 * the running server. They all work on the one `Control` and the worlds that are passed in, and
 * keep nothing of their own. Many of the changing calls reply with a fresh `state()`, which saves
 * the caller a second request. An event is looked up by name in `EVENTS` and acts on the one
 * person whose session token came with it.
 */
import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { CheckStatus } from '@/campaigns/records';
import { RoomStatus } from '@/prizes/records';
import type { Control, Rule } from './Control';
import type { MarketEntry } from './world/market';
import type { Person } from './world/Person';
import type { World } from './world/World';

/** What can happen to whoever is signed in on the phone. */
const EVENTS: Record<string, (person: Person) => void> = {
  // The number of orders so far picks the product, so repeated sales walk through the market: with
  // three orders in the ledger, `market[3]` is sold next.
  sell: (person) => person.sell(person.world.market[person.ledger.orders.length] as MarketEntry),
  settle(person) {
    // `filter` makes a list of its own before the first order is settled, so settling can't
    // disturb the loop.
    for (const order of person.ledger.orders.filter(({ isOpen }) => isOpen)) person.settle(order);
  },
  // Refunds the latest open order. Sorting the filtered copy leaves the ledger's own order alone,
  // and without an open order nothing happens.
  refund: ({ ledger }) =>
    ledger.orders
      .filter(({ isOpen }) => isOpen)
      .sort((a, b) => b.time - a.time)[0]
      ?.refund(),
  // Takes the first campaign with a work that is still being checked, and passes it a reason and a
  // piece of advice.
  rejectVideo: ({ campaigns }) =>
    campaigns
      .find(({ works }) => works.some(({ status }) => status === CheckStatus.running))
      ?.rejectWork('Rejected by /_control', 'Film it by daylight'),
  approvePosts({ posts }) {
    for (const post of posts) post.review(true);
  },
  groupSells({ climb, world }) {
    // Only the person's first room counts. Without a room the loop below has no members and nobody
    // sells.
    const room = climb.rooms[0];
    for (const { person } of room?.members ?? []) person.sell(world.market[0] as MarketEntry, 20);
  },
  refuse: (person) => person.moveOn('Refused by /_control'),
};

/** `/_control`: a page to try the application with, and its calls for scripts. */
export function controlPage(control: Control, worlds: World[]) {
  const people = worlds.flatMap(({ people }) => people);
  // Computed anew for each answer, so that a call which has just changed something replies with
  // the result. Pictures and videos are dropped before the last 60 requests are taken; otherwise
  // one page full of pictures could push out the calls.
  const state = () => ({
    rules: control.rules,
    requests: control.requests.filter(({ path }) => !/\.(svg|jpg|mp4)$/.test(path)).slice(-60),
    phone: control.phone,
    nextPurchase: control.store.next,
    published: control.published,
    oldestAllowed: control.oldestAllowed,
    creators: worlds.flatMap(({ country, people }) =>
      people.filter(({ role }) => role).map(({ role, token, user }) => ({ country, role, token, user })),
    ),
  });

  // Next to the page only files named "control." and something are served. `basename` cuts the
  // path down to the file's name, as they lie directly in the root folder.
  return new Hono()
    .get('/', (c) => c.html(readFileSync('server/phone/control.html', 'utf8')))
    .get('/:file{control\\..+}', serveStatic({ root: 'server/phone', rewriteRequestPath: (path) => basename(path) }))
    .get('/state', (c) => c.json(state()))
    .get('/package', (c) => {
      // Without a label there is no new package, which 204 tells. Otherwise a million blanks stand
      // for the package, and its label travels in a header.
      const label = control.phone.newPackage;
      return label ? c.body(' '.repeat(1_000_000), 200, { label }) : c.body(null, 204);
    })
    .post('/rules', async (c) => {
      // Replaces the contents but keeps the array, so whoever holds it sees the new rules. A body
      // that isn't JSON throws before anything is removed.
      control.rules.splice(0, Number.POSITIVE_INFINITY, ...(await c.req.json<Rule[]>()));
      return c.json(state());
    })
    .post('/versions', async (c) => {
      const { published, oldestAllowed } = await c.req.json();
      Object.assign(control, { published, oldestAllowed });
      return c.json(state());
    })
    .post('/phone', async (c) => {
      // Merges, so a caller sends just what changes: `{ galleryOpen: true }` leaves the other
      // fields as they are.
      Object.assign(control.phone, await c.req.json());
      return c.json(state());
    })
    .post('/later', (c) => {
      for (const person of people) person.moveOn();
      return c.json(state());
    })
    .get('/invitation/:country', (c) => {
      // Looks for a room to be invited to among people without a role, who are not in the list of
      // creators that `state()` offers.
      const rooms = people.filter(({ role }) => !role).flatMap(({ climb }) => climb.rooms);
      const room = rooms.find(
        ({ owner, status, isFull }) =>
          owner.world.country === c.req.param('country') && status === RoomStatus.running && !isFull,
      );
      return c.text(`vantaro://open?pageName=InviteHallPage&token=${room?.token}&code=${room?.owner.profile.account}`);
    })
    .post('/event', async (c) => {
      const { token, event } = await c.req.json();
      // The check for a token comes first, so that a call without one can't match a person who has
      // none either.
      const person = people.find((person) => token && person.token === token);
      if (person) EVENTS[event]?.(person);
      return c.json(state());
    })
    .post('/open', async (c) => c.body(null, control.open(await c.req.text()) ? 204 : 404))
    .post('/nextPurchase', async (c) => {
      control.store.next = await c.req.json();
      return c.json(state());
    })
    .post('/payInCash', (c) => {
      control.store.payInCash();
      return c.json(state());
    })
    .post('/buy', async (c) => {
      const { productId, mark } = await c.req.json();
      return c.text(control.store.buy(productId, mark));
    })
    .get('/purchases', (c) => c.json(control.store.unfinished))
    .post('/finishPurchase', async (c) => {
      control.store.finish(await c.req.text());
      return c.body(null, 204);
    })
    .post('/share', async (c) => c.json(control.phone.shared.push(await c.req.text())))
    .post('/save', async (c) => c.json(control.phone.saved.push(await c.req.text())))
    .get('/gallery', (c) => c.json(control.phone.galleryOpen));
}
