import type { Context, Next } from 'hono';
import { Refusal } from './answer';
import type { Person } from './world/Person';
import type { World } from './world/World';

/** What the routes of a country's server know about who asks. */
export type Api = { Variables: { person?: Person } };

/** Recognises the token. One that this country never gave, or has taken back, ends the session. */
export const recognise = (worlds: World[]) => async (c: Context<Api>, next: Next) => {
  const token = c.req.header('token');
  const person = worlds.flatMap(({ people }) => people).find((person) => token && person.token === token);
  if (token && !person) throw new Refusal(501, 'The session has ended');
  c.set('person', person);
  await next();
};

/** Who asks; for calls that need somebody. */
export function signedIn(c: Context<Api>) {
  const person = c.get('person');
  if (!person) throw new Refusal(501, 'Nobody is signed in');
  return person;
}

/** Makes a session token that nobody can guess. */
export function signIn(person: Person) {
  person.token ||= crypto.randomUUID();
  return { token: person.token, user: person.user };
}
