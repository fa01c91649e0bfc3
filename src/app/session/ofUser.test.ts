/*
 * Guards the rule that one user's data never shows up for another. The first test changes the
 * session in three ways and expects a fresh store each time; the second searches the sources for
 * stores made without `ofUser` and compares them with a list of exceptions.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { HttpHelper } from '@/app/http/HttpHelper';
import { LoginHelper } from './LoginHelper';
import { ofUser } from './ofUser';
import type { UserInfo } from './UserInfo';

// Jest moves this call above the imports, so the factory has to load the replacement itself.
jest.mock('@/platform/tokenStore', () => require('@/platform/tokenStore.web'));

/**
 * Each user gets a token of their own, because `ofUser` tells owners apart by country and token.
 */
const signIn = (userId: number) => LoginHelper.afterLogin({ token: `of ${userId}`, user: { userId } as UserInfo });

test.each<[string, () => Promise<unknown>]>([
  ['another one has signed in', () => signIn(2)],
  ['they have signed out', LoginHelper.signOut],
  [
    'the server has ended the session',
    () => {
      // The HTTP status is 200; the 501 stands only in the body, and that has to end the session.
      global.fetch = jest.fn(async () => new Response('{"code":501}'));
      return HttpHelper.get('/api/x').catch(() => {});
    },
  ],
])('nothing of a user is left when %s', async (_, change) => {
  const wallet = ofUser(() => ({ balance: 0 }));
  await signIn(1);
  const mine = wallet();
  mine.balance = 100;
  expect(wallet().balance).toBe(100);

  await change();
  // `mine` still points to the former store, so this write must not reach what `wallet()` now
  // returns.
  mine.balance = 200; // a late answer
  expect(wallet().balance).toBe(0);
});

/** Stores that know nothing of the user, end the session themselves, or remember whose it is that they hold. */
const others = [
  'AppModel',
  'DownloadManager',
  'Loading',
  'LoadingToast',
  'Modal',
  'PageOverlay',
  'PublishManager',
  'Toast',
  'UserModel',
  'drafts',
];

test('every store that a user could leave something in is made by `ofUser`', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((name) =>
    /(?<!\.test)\.tsx?$/.test(name),
  );
  // Finds exports that begin a line and are assigned `new` or `observable` directly. `export const
  // wallet = ofUser(() => new Wallet())` doesn't match, as `ofUser` follows the equals sign.
  const stores = files.flatMap((name) =>
    [...readFileSync(`src/${name}`, 'utf8').matchAll(/^export const (\w+)[^=]* = (new|observable)\b/gm)].map(
      ([, store]) => store,
    ),
  );
  // The plain sort puts capitals first, hence 'drafts' at the end of the list.
  expect(stores.sort()).toEqual(others);
});
