/*
 * Turns a set of servers that already listen into one fresh sample world. Their ports give the
 * addresses, the addresses go into the two countries' worlds, and each server then gets the Hono
 * application of its own name. These applications share one control, the same two worlds and one
 * community, so what a request changes through one server is there for the others. A further call
 * with the same servers puts a new world in place of the old one.
 */
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import type { SampleHosts } from '@/platform/samplePhone';
import { answerFailure } from './answer';
import { community } from './api/community';
import { countryApi } from './api/countryApi';
import { application } from './application';
import { Control } from './Control';
import { controlPage } from './controlPage';
import { courier } from './courier';
import { files } from './files';
import { admin } from './pages/admin';
import { stranger } from './pages/stranger';
import { type Api, recognise } from './session';
import { tiktok } from './tiktok';
import { tiktokApp } from './tiktokApp';
import { Community } from './world/Community';
import { World } from './world/World';

export type Servers = Record<keyof SampleHosts, Server>;

/** Makes a new sample world, which answers at these servers from now on. */
export function playWorld(servers: Servers, metro?: string) {
  // The servers must be listening by now: before that, `address()` gives null and reading the port
  // throws.
  const origins = Object.entries(servers).map(([name, server]) => [
    name,
    `http://localhost:${(server.address() as AddressInfo).port}`,
  ]);
  const origin: SampleHosts = Object.fromEntries(origins);
  const hosts = { ...origin, id: `${origin.id}/bg`, th: `${origin.th}/bg`, community: `${origin.community}/community` };

  const control = new Control();
  const worlds = { ID: new World('ID', hosts), TH: new World('TH', hosts) };
  const both = Object.values(worlds);
  const shared = new Community(worlds.ID);

  /** What a page of another origin may ask: anything, and the session's header with it. */
  const open = () =>
    new Hono<Api>()
      .onError(answerFailure)
      .use(cors({ origin: '*', allowHeaders: ['authorization', 'cache-control', 'content-type', 'lang', 'token'] }))
      .use(control.handle);

  // The order counts: `recognise` sets the person before a route asks for it, and `control.lack`
  // gets only what `countryApi` left unanswered. Each country knows its own people alone, so a
  // token from the other one is refused with 501.
  const api = (world: World) =>
    open()
      .use(recognise([world]))
      .route('/bg', countryApi(world, control))
      .all('/bg/*', control.lack);

  const apps: Record<keyof SampleHosts, Hono<Api>> = {
    app: new Hono<Api>().route('/_control', controlPage(control, both)).route('/', application(control, hosts, metro)),
    id: api(worlds.ID),
    th: api(worlds.TH),
    community: open()
      .use(recognise(both))
      .route('/community', community(shared, hosts.files))
      .all('/community/*', control.lack),
    admin: open().route('/', admin(control, both)),
    tiktok: open().route('/', tiktok(both)).route('/app', tiktokApp(both)),
    files: open().route('/', files()),
    stranger: open().route('/', stranger()),
    courier: open().route('/', courier(both)),
  };
  // Without removing the former listener, the old world and the new one would both answer the same
  // request.
  for (const [name, server] of Object.entries(servers))
    server.removeAllListeners('request').on('request', getRequestListener(apps[name as keyof SampleHosts].fetch));

  return { control, worlds, community: shared, hosts };
}
