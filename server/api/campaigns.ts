/*
 * Serves the campaigns of one world and each creator's part in them. The lists are filtered from
 * the world's tasks or from the campaigns that the signed-in person has joined, and both hold the
 * same task objects, so they can be compared directly. The details of a campaign are also given to
 * visitors, only without a part of their own. Leaders can further open the part of a member
 * through an entry in their ledger.
 */
import { Hono } from 'hono';
import { CheckStatus, LINKS, TARGETED, type Task, type TaskInfo, type TaskUserInfo } from '@/campaigns/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { hasEnded, offerOf } from '../world/campaigns';
import { inOrder } from '../world/inOrder';
import { readTime } from '../world/time';
import type { World } from '../world/World';

/** What campaigns are sorted by, in the order of the codes that the application sends. */
const ORDERS: ((task: Task) => number)[] = [
  ({ id }) => -id,
  ({ award }) => Number(award),
  ({ currentUserCount }) => currentUserCount,
  ({ createTime }) => readTime(createTime),
];

/** Brand campaigns, and the part that creators take in them. */
export function campaigns({ campaigns: tasks }: World) {
  return new Hono<Api>()
    .on('GET', ['/task/task_list', '/task/task_list_v2'], (c) => {
      const { orderField, orderType, status = '0', ...limits } = c.req.query();
      const isOpen = status === '0';
      // The comparison with 0 binds tighter than ===, so status 0 keeps campaigns whose showStatus
      // is above 0 and any other status keeps the rest. Targeted and ended campaigns are left out
      // in both cases.
      const suits = (task: Task) =>
        task.kind !== TARGETED &&
        isOpen === task.showStatus > 0 &&
        !hasEnded(task) &&
        isWithin(task, 101, limits.minGrade) &&
        isWithin(task, 102, limits.minFollowers, limits.maxFollowers) &&
        isWithin(task, 106, limits.minGmv, limits.maxGmv);
      // Without orderField the index is NaN, so inOrder is given no key to sort by.
      return answerPage(c, inOrder(tasks.filter(suits), ORDERS[Number(orderField)], orderType));
    })
    .get('/task/list', (c) => answerPage(c, tasks))
    .get('/task/direct_task_list', (c) => {
      // An offer that was accepted moves from this list to the one of the person's own targeted
      // campaigns.
      const mine = signedIn(c).campaigns.map(({ task }) => task.id);
      return answer(
        c,
        tasks.filter(({ id, kind }) => kind === TARGETED && !mine.includes(id)),
      );
    })
    .get('/task/my_direct_task_list', (c) => {
      const mine = signedIn(c).campaigns.map(({ task }) => task);
      return answerPage(
        c,
        mine.filter(({ kind }) => kind === TARGETED),
      );
    })
    .get('/task/my_list', (c) => {
      const status = Number(c.req.query('status'));
      // Status 0 keeps every campaign, any other number only those with that outcome.
      const mine = signedIn(c).campaigns.filter(({ outcome }) => status === 0 || outcome === status);
      return answerPage(
        c,
        mine.map(({ info }) => info),
      );
    })
    .get('/task/my_uncompleted_task_list', (c) => {
      const mine = signedIn(c).campaigns.filter(({ outcome }) => outcome === 1);
      return answerPage(
        c,
        mine.map(({ task }) => task),
      );
    })
    .get('/task/info', (c) => {
      const task = tasks.find(({ id }) => id === Number(c.req.query('taskId')));
      if (!task) throw new Refusal(650, 'There is no such campaign');
      // Without a signed-in person this stays undefined, and the answer then holds the campaign
      // alone.
      const joined = c.get('person')?.campaigns.find((joined) => joined.task === task);
      // The list of passed works is empty for a campaign of links, and undefined for any other
      // that the person hasn't joined.
      const info: TaskInfo = {
        task,
        taskUser: joined?.info,
        taskDirectUser: c.get('person') && offerOf(task),
        tiktokTaskWorkList: task.type === LINKS ? [] : joined?.worksWith(CheckStatus.passed),
      };
      return answer(c, info);
    })
    .get('/task/task_user_info', (c) => {
      const id = Number(c.req.query('taskUserId'));
      // Everybody sees their own part, and leaders those by which they have earned.
      const origin = signedIn(c).ledger.entries.find(({ transaction }) => transaction.id === id)?.origin;
      // If the entry has an origin, the search runs among that member's campaigns, otherwise among
      // one's own. An id that belongs to a stranger is found in neither and gives 650.
      const { campaigns, profile, leader } = origin?.member ?? signedIn(c);
      const joined = campaigns.find((campaign) => campaign.id === id);
      if (!joined) throw new Refusal(650, 'There is no such participation');
      const upper = (origin?.leader ?? leader)?.profile;
      const info: TaskUserInfo = {
        ...joined.info,
        userName: profile.name,
        userHead: profile.head,
        upperUserName: upper?.name ?? '',
        upperUserHead: upper?.head ?? '',
      };
      return answer(c, info);
    });
}

/** Whether what a campaign asks for lies between these bounds. What it doesn't ask for is 0. */
function isWithin({ accountConditionList }: Task, type: number, min = '0', max = 'Infinity') {
  // A campaign without a condition on the grade counts as 0, so minGrade=2 leaves it out, while
  // followers from 0 to 1500 let it through. Both bounds are included, and a missing one doesn't
  // limit.
  const { valueInt = 0 } = accountConditionList.find((condition) => condition.type === type) ?? {};
  return valueInt >= Number(min) && valueInt <= Number(max);
}
