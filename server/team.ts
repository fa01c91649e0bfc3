/*
 * Gives a signed-in creator the list of their members, and the sales of one of them.
 */
import { Hono } from 'hono';
import { answerPage } from './answer';
import { type Api, signedIn } from './session';
import type { World } from './world/World';

/** A creator's team and what its members sell. */
export function team({ people }: World) {
  return new Hono<Api>()
    .get('/user/lower_list_of_register', (c) =>
      answerPage(
        c,
        signedIn(c).members.map(({ user }) => user),
      ),
    )
    .get('/order/lower_sales_list', (c) => {
      const { id } = signedIn(c);
      // The leader is compared too, so the number of somebody else's member finds nobody and gives
      // an empty list.
      const member = people.find((person) => person.leader?.id === id && person.id === Number(c.req.query('userId')));
      return answerPage(c, member?.sales.map(({ entry, quantity }) => ({ ...entry.goods, quantity })) ?? []);
    });
}
