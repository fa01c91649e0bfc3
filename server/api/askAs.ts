import { Hono } from 'hono';
import { answerFailure } from '../answer';
import { Control } from '../Control';
import { type Api, recognise } from '../session';
import type { Person } from '../world/Person';
import { countryApi } from './countryApi';

/** For unit tests: asks the person's country in their name. */
export function askAs(person: Person, control = new Control()) {
  const { world, token } = person;
  const api = new Hono<Api>()
    .onError(answerFailure)
    .use(recognise([world]))
    .route('/', countryApi(world, control));

  const request = async (path: string, body?: object) => {
    const method = body ? 'POST' : 'GET';
    const answer = await api.request(`/api${path}`, { method, headers: { token }, body: JSON.stringify(body) });
    return answer.json();
  };
  return {
    get: async (path: string) => (await request(path)).data,
    /** Whether it is refused: 0 for a success. */
    codeOf: async (path: string) => (await request(path)).code,
    /** Gives the code of the answer. */
    post: async (path: string, body: object) => (await request(path, body)).code,
  };
}
