import { Hono } from 'hono';
import { type JoinedTask, TARGETED, type Task } from '@/missions/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { makeCampaigns } from '../world/campaigns';
import type { Person } from '../world/Person';
import { DAY, formatTime } from '../world/time';
import type { World } from '../world/World';

/** What campaigns are sorted by, in the order of the codes that the application sends. */
const ORDERS: ((task: Task) => number)[] = [
  ({ id }) => -id,
  ({ award }) => Number(award),
  ({ currentUserCount }) => currentUserCount,
  ({ createTime }) => Number(createTime.replace(/(\d+)\/(\d+)\/(\d+).*/, '$3$2$1')),
];

/** How far each review is for a campaign in progress, a completed and a failed one. */
const PROGRESS = [
  [1, 0, 0, 0],
  [1, 1, 1, 1],
  [1, 2, 0, 0],
] as const;

/** Brand campaigns, and the part that creators take in them. */
export function missions(world: World) {
  const tasks = makeCampaigns(world);
  const joined = new Map<Person, JoinedTask[]>();

  const joinedBy = (person: Person) => {
    const known = joined.get(person) ?? PROGRESS.map((_, index) => join(person, tasks[index + 3] as Task, index));
    joined.set(person, known);
    return known;
  };

  return new Hono<Api>()
    .get('/task/task_list_v2', (c) => {
      const { orderField, orderType, status, ...limits } = c.req.query();
      const value = ORDERS[Number(orderField)] ?? (() => 0);
      const direction = orderType === '1' ? 1 : -1;
      const isOpen = status === '0';
      const suits = ({ showStatus, kind, accountConditionList }: Task) =>
        kind !== TARGETED &&
        isOpen === showStatus > 0 &&
        accountConditionList.every(({ type, valueInt = 0 }) => {
          if (type === 101) return valueInt >= Number(limits.minGrade ?? 0);
          if (type !== 102) return true;
          return valueInt >= Number(limits.minFollowers ?? 0) && valueInt <= Number(limits.maxFollowers ?? Infinity);
        });
      return answerPage(
        c,
        tasks.filter(suits).sort((a, b) => direction * (value(a) - value(b))),
      );
    })
    .get('/task/direct_task_list', (c) => {
      const mine = joinedBy(signedIn(c)).map(({ task }) => task.id);
      return answer(
        c,
        tasks.filter(({ id, kind }) => kind === TARGETED && !mine.includes(id)),
      );
    })
    .get('/task/my_list', (c) => {
      const status = Number(c.req.query('status'));
      return answerPage(
        c,
        joinedBy(signedIn(c)).filter((_, index) => status === 0 || index + 1 === status),
      );
    })
    .get('/task/my_uncompleted_task_list', (c) => answerPage(c, [joinedBy(signedIn(c))[0]?.task]))
    .get('/task/info', (c) => {
      const task = tasks.find(({ id }) => id === Number(c.req.query('taskId')));
      if (!task) throw new Refusal(650, 'There is no such campaign');
      const person = c.get('person');
      const taskUser = person && joinedBy(person).find((other) => other.task === task);
      return answer(c, { task, taskUser, tiktokTaskWorkList: [] });
    });
}

function join(person: Person, task: Task, progress: number): JoinedTask {
  const [joinCheckStatus, qualityCheckStatus, onlineCheckStatus, awardCheckStatus] = PROGRESS[progress] ?? [0, 0, 0, 0];
  const { award, prepaidAward, workCount } = task;
  return {
    userId: person.id,
    createTime: formatTime(Date.now() - DAY),
    joinCheckStatus,
    qualityCheckStatus,
    onlineCheckStatus,
    awardCheckStatus,
    award,
    prepaidAward,
    workCount,
    agreeWorkCount: progress === 1 ? workCount : 0,
    uncheckedWorkCount: 0,
    disagreeWorkCount: 0,
    task,
  };
}
