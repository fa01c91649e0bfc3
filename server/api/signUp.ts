/*
 * Lets a creator check whether a campaign is open to them, and join it. Checking changes nothing
 * and answers with a code for the first obstacle, with the figures or products concerned where
 * they help. Applying takes a place in the campaign and adds a `Participation` to the person,
 * which `takesPart` then finds in both routes.
 */
import { Hono } from 'hono';
import type { AccountCheck, Task, TaskCondition } from '@/campaigns/records';
import { answer, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { hasEnded } from '../world/campaigns';
import { Participation } from '../world/Participation';
import type { Person } from '../world/Person';
import { figuresOf, periodOf } from '../world/statistics';
import type { World } from '../world/World';

/** How creators come to take part in a campaign. */
export function signUp({ campaigns }: World) {
  // Converts the id, so the query's text and the body's number both work.
  const find = (taskId: unknown) => campaigns.find(({ id }) => id === Number(taskId));

  return new Hono<Api>()
    .get('/task/check_account', (c) => answer(c, checkAccount(signedIn(c), find(c.req.query('taskId')))))
    .post('/task/apply', async (c) => {
      const person = signedIn(c);
      const task = find((await c.req.json()).taskId);
      if (!task || hasEnded(task)) throw new Refusal(664);
      if (takesPart(person, task)) throw new Refusal(661);
      // The last place can still be taken: 99 of 100 passes, 100 of 100 does not.
      if (task.currentUserCount >= task.maxUserCount) throw new Refusal(663);
      // Follows all refusals, so a failed application takes no place.
      task.currentUserCount++;
      person.campaigns.unshift(new Participation(person, task));
      return answer(c);
    });
}

/**
 * Compares the task object itself, so a participation must hold the one from `campaigns`, not a
 * copy.
 */
const takesPart = ({ campaigns }: Person, task: Task) => campaigns.some((joined) => joined.task === task);

/** The figures that suffice. What is missing comes with the refusal. */
function checkAccount(person: Person, task?: Task): AccountCheck {
  const { tiktokUser, promoted } = person;
  if (!task) throw new Refusal(659);
  if (takesPart(person, task)) throw new Refusal(658);
  if (hasEnded(task)) throw new Refusal(664);
  if (!person.isCreator) throw new Refusal(650);
  if (!task.accountConditionList.every((condition) => meets(person, condition)))
    throw new Refusal(654, '', { tiktokUser });
  // Products the person has yet to promote. A campaign without a list asks for none.
  const goodsList = task.salesGoodsList?.filter(({ id }) => !promoted.has(id));
  if (goodsList?.length) throw new Refusal(653, '', { goodsList });
  return { tiktokUser };
}

function meets({ profile, ledger, tiktokUser }: Person, { type, valueInt = 0 }: TaskCondition) {
  const figures: Record<number, number | undefined> = {
    101: profile.grade,
    102: tiktokUser.followers,
    104: tiktokUser.avgSalesVideoViews,
    105: tiktokUser.salesVideos,
    106: figuresOf(ledger.entries, periodOf(0)).gmvEst,
  };
  // A type without a figure, such as 103, counts as met. A known type whose figure is undefined
  // becomes NaN and fails, even against the default of 0.
  return !(type in figures) || Number(figures[type]) >= valueInt;
}
