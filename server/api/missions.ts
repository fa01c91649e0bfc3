/*
 * Lists brand campaigns, those offered to a creator directly, and the ones that the creator has
 * taken part in. The public list leaves out targeted campaigns, which have a route of their own.
 * Details of a participation are found either among the person's own or through the ledger, when a
 * leader has earned by a member's. Nothing here changes a campaign or a participation.
 */
import { Hono } from 'hono';
import { TARGETED, type Task, type TaskUserInfo } from '@/missions/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import type { World } from '../world/World';

/** What campaigns are sorted by, in the order of the codes that the application sends. */
const ORDERS: ((task: Task) => number)[] = [
  ({ id }) => -id,
  ({ award }) => Number(award),
  ({ currentUserCount }) => currentUserCount,
  ({ createTime }) => Number(createTime.replace(/(\d+)\/(\d+)\/(\d+).*/, '$3$2$1')),
];

/** Brand campaigns, and the part that creators take in them. */
export function missions({ campaigns: tasks }: World) {
  return new Hono<Api>()
    .get('/task/task_list_v2', (c) => {
      const { orderField, orderType, status, ...limits } = c.req.query();
      // An unknown field gives every campaign the value 0, and the stable sort keeps their order.
      // For the date the parts are turned round, so 05/11/2030 counts as 20301105; that needs days
      // and months of two digits.
      const value = ORDERS[Number(orderField)] ?? (() => 0);
      // Orders start from the smallest value with 1 and are reversed otherwise. As ids are
      // negated, 1 puts the highest id first.
      const direction = orderType === '1' ? 1 : -1;
      // Status 0 asks for open campaigns; any other value, or none, for those with a showStatus of
      // 0 or less.
      const isOpen = status === '0';
      const suits = ({ showStatus, kind, accountConditionList }: Task) =>
        kind !== TARGETED &&
        isOpen === showStatus > 0 &&
        accountConditionList.every(({ type, valueInt = 0 }) => {
          // Compares the campaign's own demand with the filter, not with the person: a minGrade of
          // 3 keeps a campaign that asks for grade 4 and drops one that asks for 2.
          if (type === 101) return valueInt >= Number(limits.minGrade ?? 0);
          if (type !== 102) return true;
          // Limits left out become 0 and Infinity, so they exclude nothing.
          return valueInt >= Number(limits.minFollowers ?? 0) && valueInt <= Number(limits.maxFollowers ?? Infinity);
        });
      return answerPage(
        c,
        tasks.filter(suits).sort((a, b) => direction * (value(a) - value(b))),
      );
    })
    .get('/task/direct_task_list', (c) => {
      // Campaigns that the person has already joined are no longer offered.
      const mine = signedIn(c).campaigns.map(({ task }) => task.id);
      return answer(
        c,
        tasks.filter(({ id, kind }) => kind === TARGETED && !mine.includes(id)),
      );
    })
    .get('/task/my_list', (c) => {
      const status = Number(c.req.query('status'));
      // The status picks by position: 0 shows all, 2 only the second participation.
      return answerPage(
        c,
        signedIn(c).campaigns.filter((_, index) => status === 0 || index + 1 === status),
      );
    })
    .get('/task/my_uncompleted_task_list', (c) => answerPage(c, [signedIn(c).campaigns[0]?.task]))
    .get('/task/info', (c) => {
      const task = tasks.find(({ id }) => id === Number(c.req.query('taskId')));
      if (!task) throw new Refusal(650, 'There is no such campaign');
      // No sign-in is needed: without a person, taskUser is simply undefined.
      const taskUser = c.get('person')?.campaigns.find((joined) => joined.task === task);
      return answer(c, { task, taskUser, tiktokTaskWorkList: [] });
    })
    .get('/task/task_user_info', (c) => {
      const id = Number(c.req.query('taskUserId'));
      // Everybody sees their own part, and leaders those by which they have earned.
      const origin = signedIn(c).ledger.entries.find(({ transaction }) => transaction.id === id)?.origin;
      // If the ledger entry names a member, the participation is looked up among that member's;
      // otherwise among the asker's own.
      const { campaigns, profile, leader } = origin?.member ?? signedIn(c);
      const joined = campaigns.find((campaign) => campaign.id === id);
      if (!joined) throw new Refusal(650, 'There is no such participation');
      // The leader recorded with the earning goes before the person's present one. Without either,
      // name and picture are empty.
      const upper = (origin?.leader ?? leader)?.profile;
      const info: TaskUserInfo = {
        ...joined,
        userName: profile.name,
        userHead: profile.head,
        upperUserName: upper?.name ?? '',
        upperUserHead: upper?.head ?? '',
      };
      return answer(c, info);
    });
}
