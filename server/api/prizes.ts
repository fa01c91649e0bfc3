/*
 * Announces a sales prize and keeps track of who takes part in it. The dialogs lead to the
 * activity by its id, `/activity/apply` notes the moment of joining in `joined`, and
 * `/activity/info` uses that moment to count the person's later orders. The figures are computed
 * from the ledger at each request, while `joined` lives in memory as long as the routes do.
 */
import { Hono } from 'hono';
import type { AppDialogItem } from '@/home/records';
import type { RewardActivityInfo } from '@/prizes/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { sum } from '../world/Ledger';
import type { Person } from '../world/Person';
import type { World } from '../world/World';

const ACTIVITY = 1;
const OVER = 2;

/** What the start shows once a phone, and the icon that stays. Both lead to the prize for sales. */
export function dialogs({ country, hosts }: World) {
  // The target travels as JSON text inside the dialog record, so it has to be parsed before use.
  const redirectUrl = JSON.stringify({ action: 'RewardActivePage', params: { id: ACTIVITY } });
  const pictures = `${hosts.files}/dialogs`;
  const dialog: AppDialogItem = { id: 1, img: `${pictures}/${country.toLowerCase()}.svg`, showCount: 1, redirectUrl };
  const icon: AppDialogItem = { id: 2, img: `${pictures}/gift.svg`, showCount: 0, redirectUrl };

  // Without a `type`, or with one other than 1, the icon is the answer.
  return new Hono<Api>().get('/dialog/list', (c) => answerPage(c, c.req.query('type') === '1' ? [dialog] : [icon]));
}

/** A prize for sales, and another one that is over. */
export function prizes({ country, hosts }: World) {
  // Scales target and award to the currency: the target is 5,000,000 for ID and 500,000 elsewhere,
  // the award 500,000 and 50,000.
  const unit = country === 'ID' ? 1000 : 100;
  /** Since when a creator takes part: what is sold from then on counts. */
  const joined = new Map<Person, number>();
  const picture = (name: string) => `${hosts.files}/activity/${country.toLowerCase()}-${name}.svg`;

  const activity = (id: number): RewardActivityInfo['activity'] => ({
    name: country === 'ID' ? 'Hadiah Penjualan' : 'รางวัลยอดขาย',
    img: picture('top'),
    imgBackground: `${hosts.files}/activity/background.svg`,
    imgUnfinished: picture('open'),
    imgFinished: picture('reached'),
    imgRule: picture('rules'),
    isActivityEnd: id === OVER,
    award: 500 * unit,
  });

  return new Hono<Api>()
    .get('/activity/info', (c) => {
      const id = Number(c.req.query('activityId'));
      if (id !== ACTIVITY && id !== OVER) return answer(c, {});
      // Signing in is not required here: without a person, or before joining, `activityUser` is
      // left without figures.
      const person = c.get('person');
      const since = person && joined.get(person);
      return answer(c, { activity: activity(id), activityUser: since && salesOf(person, since) });
    })
    .post('/activity/apply', async (c) => {
      const person = signedIn(c);
      // Compared strictly below, so the body must bring a number; the query's text is converted in
      // `/activity/info`.
      const { activityId } = await c.req.json();
      if (activityId === OVER) throw new Refusal(912, 'The activity is over');
      if (activityId !== ACTIVITY) throw new Refusal(910, 'There is no such activity');
      if (joined.has(person)) throw new Refusal(913, 'You take part already');
      joined.set(person, Date.now());
      return answer(c);
    });

  function salesOf({ ledger }: Person, since: number): RewardActivityInfo['activityUser'] {
    const orders = ledger.orders.filter(({ time }) => time >= since);
    // Splits by whether `settledTime` is set, so an order's base moves from the estimated to the
    // actual sum once it is settled, and is never in both.
    const revenue = (isSettled: boolean) =>
      sum(orders.filter(({ settledTime }) => !!settledTime === isSettled).map(({ base }) => base));
    return { gmvTarget: 5000 * unit, gmvActual: revenue(true), gmvEstimated: revenue(false) };
  }
}
