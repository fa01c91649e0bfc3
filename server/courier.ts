/*
 * Tells where a sample's parcel is, by the bill number in the address. A parcel whose
 * `receiveStatus` is set counts as delivered, and an unknown number gets a page that says so.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { webPage } from './pages/webPage';
import type { World } from './world/World';

/** The courier's page for the parcels that samples travel in. */
export function courier(worlds: World[]) {
  // Gathered anew for each request, which also finds samples added since the start.
  const samples = () => worlds.flatMap(({ people }) => people.flatMap((person) => person.samples));
  return new Hono().get('/track', (c) => {
    const bill = c.req.query('bills');
    const parcel = samples().find(({ sendOrder }) => sendOrder === bill);
    const place = parcel?.receiveStatus ? 'Delivered' : 'On its way';
    return c.html(
      webPage(
        'Courier',
        parcel
          ? html`<h1>${place}</h1><p>Parcel ${bill} for ${parcel.receiveName}</p>`
          : html`<h1>No such parcel</h1><p>${bill}</p>`,
      ),
    );
  });
}
