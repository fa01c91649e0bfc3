import { Hono } from 'hono';
import { answer, Refusal } from './answer';
import { type Api, signedIn, signIn } from './session';
import type { World } from './world/World';

/** Signing in, and what a creator knows and says about themselves. */
export function account(world: World) {
  return new Hono<Api>()
    .post('/login_tiktok_v2', async (c) => {
      const { authCode } = await c.req.json();
      const person = world.people.find(({ token }) => token && authCode === `code-${token}`);
      if (!person) throw new Refusal(510, 'TikTok does not know this code');
      return answer(c, signIn(person));
    })
    .post('/bind_tiktok_username_v2', async (c) => {
      signedIn(c).profile.tiktok ||= 'vantaro.creator';
      return answer(c);
    })
    .get('/tiktok_user_token_v2', (c) => answer(c, { accessToken: signedIn(c).token }))
    .get('/user/info', (c) => answer(c, signedIn(c).user))
    .get('/user/is_info', (c) => {
      const { agent } = signedIn(c);
      return answer(c, agent);
    })
    .post('/user/last_login_time', (c) => answer(c, void signedIn(c)))
    .post('/user/bind_upper_user', async (c) => {
      const person = signedIn(c);
      const { upperUserAccount } = await c.req.json();
      const leader = world.people.find(({ profile }) => profile.account === upperUserAccount);
      if (!leader || leader === person) throw new Refusal(631, 'Nobody has this code');
      leader.lead(person);
      return answer(c);
    });
}
