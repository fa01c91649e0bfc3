/*
 * Builds the routes by which people of one world sign in, keep their contact details, look
 * themselves up and delete their account. The sign-in routes first turn what they are given into a
 * person or nothing, and then all pass through one gate, which refuses or hands over to the
 * session. The other routes, except the token lookup, start from the person who is signed in and
 * read or change that object directly, so a change is there for the next request.
 */
import { Hono } from 'hono';
import type { ReceiveApply } from '@/products/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn, signIn } from '../session';
import { exchangeCode } from '../tiktok';
import { followInvitation } from '../world/followInvitation';
import type { Person } from '../world/Person';
import { mayModerate, mayPublish } from '../world/rights';
import { suggestionsFor } from '../world/suggestions';
import { formatTime } from '../world/time';
import type { World } from '../world/World';

/** Testers sign in with the WhatsApp number of any creator and one of these. */
const PASSWORD = '123456';
const CAPTCHA = '1234';

/** Signing in, and what a creator knows and says about themselves. */
export function account({ people }: World) {
  /** Whoever has allowed it on TikTok's page. */
  function byGrant(grant: Parameters<typeof exchangeCode>[0]) {
    // The exchange yields an id that is compared with the ids of this world's people, so a grant
    // for anybody else finds nobody.
    const creator = exchangeCode(grant);
    return people.find(({ id }) => id === creator);
  }
  const byNumber = (number: string) => people.find(({ profile }) => profile.whatsApp === number);

  // Takes undefined for a failed lookup, so that an unknown number and a wrong password give the
  // same refusal. The deleted check comes before the invitation, because otherwise a deleted
  // person could still be led into a team.
  function letIn(person: Person | undefined, code: number, reason: string, inviteCode?: string) {
    if (!person) throw new Refusal(code, reason);
    if (person.deleted) throw new Refusal(512, 'This account was deleted');
    if (inviteCode) followInvitation(person, inviteCode);
    return signIn(person);
  }

  return new Hono<Api>()
    .post('/login_tiktok_v2', async (c) => {
      // The invite code is split off, so that only the fields of the grant reach the exchange.
      const { inviteCode, ...grant } = await c.req.json();
      return answer(c, letIn(byGrant(grant), 510, 'TikTok does not know this code', inviteCode));
    })
    .post('/login_password', async (c) => {
      const { number, password } = await c.req.json();
      return answer(c, letIn(password === PASSWORD ? byNumber(number) : undefined, 500, 'Wrong number or password'));
    })
    .get('/sms/login_captcha', (c) => answer(c))
    .post('/login_captcha', async (c) => {
      const { number, captcha } = await c.req.json();
      return answer(c, letIn(captcha === CAPTCHA ? byNumber(number) : undefined, 500, 'Wrong code'));
    })
    .post('/bind_tiktok_username_v2', async (c) => {
      const person = signedIn(c);
      // An unknown grant gives undefined, which is not the signed-in person either, so it is
      // refused with 611 too.
      if (byGrant(await c.req.json()) !== person)
        throw new Refusal(611, 'This TikTok account belongs to somebody else');
      // A name that is already set stays, so binding again changes nothing.
      person.profile.tiktok ||= 'vantaro.creator';
      return answer(c);
    })
    .get('/tiktok_user_token_v2', (c) => {
      const creator = byGrant(c.req.query());
      if (!creator) throw new Refusal(500, 'TikTok does not know this code');
      return answer(c, { accessToken: creator.token });
    })
    .get('/user/info', (c) => answer(c, signedIn(c).user))
    .get('/user/white', (c) => {
      const person = signedIn(c);
      // Type 1 asks about publishing. Any other type, or none, asks about moderating.
      const isAllowed = c.req.query('type') === '1' ? mayPublish(person) : mayModerate(person);
      return answer(c, isAllowed ? [{ userId: person.id }] : []);
    })
    .get('/user/suggest_list', (c) => answer(c, suggestionsFor(signedIn(c))))
    .get('/user/is_info', (c) => answer(c, signedIn(c).agent))
    .post('/user/update_whats_app', async (c) => {
      const { whatsApp } = await c.req.json();
      signedIn(c).profile.whatsApp = whatsApp;
      return answer(c);
    })
    .post('/user/update_line', async (c) => {
      const { line } = await c.req.json();
      signedIn(c).profile.line = line;
      return answer(c);
    })
    .post('/user/last_login_time', (c) => {
      signedIn(c).lastLogin = Date.now();
      return answer(c);
    })
    .post('/destroy', (c) => {
      const person = signedIn(c);
      // All three refusals stand before the first change, so a refused deletion leaves the account
      // as it was.
      if (person.ledger.orders.some(({ isOpen }) => isOpen)) throw new Refusal(520, 'There are unfinished orders');
      // With checkStatus 1 and receiveStatus 0 a sample is open. It no longer is once checkStatus
      // reaches 2 or receiveStatus is set.
      const isOpen = ({ checkStatus, receiveStatus }: ReceiveApply) => checkStatus < 2 && !receiveStatus;
      if (person.samples.some(isOpen)) throw new Refusal(521, 'There are unfinished samples');
      if (person.ledger.withdrawals.some(({ isUnderWay }) => isUnderWay)) throw new Refusal(522, 'Money is on its way');
      // The person stays in the list, so a later sign-in still finds them and answers 512 instead
      // of treating them as unknown.
      person.deleted = true;
      person.token = '';
      person.leader?.team.release(person);
      person.team.dissolve();
      return answer(c);
    })
    .get('/score/list', (c) => {
      // The filter makes a new array, so the sort below doesn't reorder the ledger itself.
      const points = signedIn(c).ledger.entries.filter(({ purse }) => purse === 'points');
      return answerPage(
        c,
        points
          .sort((a, b) => b.time - a.time)
          .map(({ source, amount, time, transaction: { id, goods, remark } }) => ({
            id,
            type: source,
            value: amount,
            remark: goods?.productName ?? remark,
            productId: goods?.id,
            createTime: formatTime(time),
          })),
      );
    });
}
