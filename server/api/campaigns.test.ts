/*
 * Plays campaigns through the same routes that the application calls, from the list and the
 * account check to the paid bonus. Each test makes its own world and person, sends requests in
 * that person's name, and calls moveOn to let reviews and payments take their next step. Results
 * are read back through the routes or from the person's own record. Because the steps build on
 * each other, their order within a test matters.
 */
import { CheckStatus, type JoinedTask, type NewTaskWork, type TaskInfo, type TaskWork } from '@/campaigns/records';
import type { SampleHosts } from '@/platform/samplePhone';
import type { Person } from '../world/Person';
import type { Role } from '../world/people';
import { worksFor } from '../world/tiktokVideos';
import { World } from '../world/World';
import { askAs } from './askAs';

const TIKTOK_VIDEOS = 3;
const DRIVE_LINKS = 9;
const TARGETED = 11;
const FOR_ALL_LEVELS = 13;
const ENDED = 16;
const { running, passed, failed } = CheckStatus;

/**
 * A new world for each call keeps sign-ups and coins of one test out of the next. The person's
 * object is returned as well, for what no request can do, such as moving time on.
 */
function newcomer(role: Role = 'marbel') {
  const world = new World('ID', { files: 'http://files' } as SampleHosts);
  const person = world.people.find((person) => person.role === role) as Person;
  const info = async (taskId: number): Promise<TaskInfo> => askAs(person).get(`/task/info?taskId=${taskId}`);
  return { person, info, ...askAs(person) };
}

test('the list has further pages, and its filters leave less', async () => {
  const { get } = newcomer();
  // Counts all matches and not the rows of the page, which are at most ten.
  const count = async (filter = '') => (await get(`/task/task_list_v2?status=0&page=1&limit=10${filter}`)).totalCount;
  expect(await count()).toBeGreaterThan(11);
  // Each filter must leave something, but at most seven, so one that is ignored or that removes
  // everything fails here.
  for (const filter of ['&minGrade=2', '&minFollowers=0&maxFollowers=1500', '&minGmv=30000&maxGmv=60000'])
    expect([1, 2, 3, 4, 5, 6, 7]).toContain(await count(filter));
});

test('who accepts an offer finds it among their own', async () => {
  const { get, post } = newcomer();
  const [waiting, accepted] = ['/task/direct_task_list', '/task/my_direct_task_list'];
  expect(await get(waiting)).toContainEqual(expect.objectContaining({ id: TARGETED }));
  expect((await get(accepted)).list).toEqual([]);
  expect(await post('/task/apply', { taskId: TARGETED })).toBe(0);
  expect((await get(accepted)).list).toEqual([expect.objectContaining({ id: TARGETED })]);
  expect(await get(waiting)).not.toContainEqual(expect.objectContaining({ id: TARGETED }));
});

test('the account check says why somebody cannot sign up', async () => {
  const { person, get, post, codeOf } = newcomer('wenlo');
  const check = (taskId: number) => codeOf(`/task/check_account?taskId=${taskId}`);
  expect(await check(99)).toBe(659);
  expect(await check(ENDED)).toBe(664);
  // This role starts with a campaign of its own, which serves as the one already joined.
  expect(await check(person.campaigns[0]?.task.id as number)).toBe(658);
  expect(await check(TIKTOK_VIDEOS)).toBe(654); // the level
  expect(await check(TARGETED)).toBe(0);

  expect(await check(FOR_ALL_LEVELS)).toBe(653);
  // The refusal with 653 still carries data: the goods that the person has yet to add. Saving them
  // turns the answer into 0.
  const { goodsList } = await get(`/task/check_account?taskId=${FOR_ALL_LEVELS}`);
  for (const { id } of goodsList) await post('/sales/save', { goodsId: id });
  expect(await check(FOR_ALL_LEVELS)).toBe(0);
  person.isCreator = false;
  expect(await check(FOR_ALL_LEVELS)).toBe(650);
});

test.each([TIKTOK_VIDEOS, DRIVE_LINKS])('campaign %d goes from the sign-up to the bonus', async (taskId) => {
  const { person, get, post, info } = newcomer();
  // Kept as the starting point for gain, which reads person.user anew on each call.
  const before = person.user;
  const { task } = await info(taskId);
  const gain = () => ({
    estimated: Number(person.user.taskCoinEstimated) - Number(before.taskCoinEstimated),
    actual: Number(person.user.taskCoinActual) - Number(before.taskCoinActual),
  });

  // Goods that a campaign asks for must be saved before the sign-up. Some campaigns have none.
  for (const { id } of task.salesGoodsList ?? []) await post('/sales/save', { goodsId: id });
  expect(await post('/task/apply', { taskId })).toBe(0);
  // The second sign-up is refused, and the count below shows that it was not added: it grows by
  // one, not two.
  expect(await post('/task/apply', { taskId })).toBe(661);
  expect((await info(taskId)).task.currentUserCount).toBe(task.currentUserCount + 1);
  expect(gain()).toEqual({ estimated: 0, actual: 0 });

  // The first step passes the sign-up and pays the deposit. With an award of 100 and a deposit of
  // 30, 70 would be estimated and 30 actual.
  person.moveOn();
  const deposit = Number(task.prepaidAward);
  expect(gain()).toEqual({ estimated: Number(task.award) - deposit, actual: deposit });
  person.moveOn(); // there is nothing to review yet
  expect((await info(taskId)).taskUser).toMatchObject({ joinCheckStatus: passed, qualityCheckStatus: running });

  const campaign = person.campaigns[0] as Person['campaigns'][0];
  expect(await post('/task/work/save', { taskId, taskWorkList: worksFor(campaign) })).toBe(0);
  // Marks one work before the review runs, so the next step fails that one and agrees to the rest.
  // Of three works, two would be agreed to and one not.
  campaign.rejectWork('Too dark', 'Film by a window');
  person.moveOn();
  const [rejected]: TaskWork[] = (await get(`/task/work/list?taskId=${taskId}`)).list;
  expect(rejected).toMatchObject({ status: failed, failureRemark: 'Too dark', modifyRemark: 'Film by a window' });
  expect((await info(taskId)).taskUser).toMatchObject({ agreeWorkCount: task.workCount - 1, disagreeWorkCount: 1 });

  // A link is replaced. For a video that is on TikTok the creator hands in another one.
  if (taskId === TIKTOK_VIDEOS)
    expect(await post('/task/work/save', { taskId, taskWorkList: worksFor(campaign) })).toBe(0);
  else await post('/task/work/update', { taskWorkList: [{ taskWorkId: rejected?.id, video: 'https://drive/new' }] });
  person.moveOn();
  // A campaign with TikTok videos takes one step more here before the check of what is online has
  // passed.
  if (taskId === TIKTOK_VIDEOS) person.moveOn();
  expect((await info(taskId)).taskUser).toMatchObject({ onlineCheckStatus: passed, awardCheckStatus: running });
  person.moveOn();
  const [mine]: JoinedTask[] = (await get('/task/my_list?status=2&page=1&limit=20')).list;
  expect(mine).toMatchObject({ task: { id: taskId }, awardCheckStatus: passed });
  // The deposit is part of the award and not an extra: in the end nothing is estimated and the
  // actual gain is exactly the award.
  expect(gain()).toEqual({ estimated: 0, actual: Number(task.award) });
});

test('a refused review ends the campaign, and its bonus with it', async () => {
  const { person, post, info } = newcomer();
  const { taskCoinEstimated } = person.user;
  await post('/task/apply', { taskId: TIKTOK_VIDEOS });
  person.moveOn();
  // Moves this one campaign with a reason, which makes its review fail, unlike person.moveOn,
  // which lets it pass.
  person.campaigns[0]?.moveOn('Nothing was handed in');
  expect((await info(TIKTOK_VIDEOS)).taskUser).toMatchObject({
    qualityCheckStatus: failed,
    qualityCheckRemark: 'Nothing was handed in',
  });
  // The estimate had to fall back to its value from before the sign-up.
  expect(person.user.taskCoinEstimated).toBe(taskCoinEstimated);
});

test("videos that fail the campaign's terms are told, the others are saved", async () => {
  const { person, get, post } = newcomer();
  await post('/task/apply', { taskId: TIKTOK_VIDEOS });
  const [good, short, silent] = worksFor(person.campaigns[0] as Person['campaigns'][0]) as [
    NewTaskWork,
    ...NewTaskWork[],
  ];
  // The second video breaks the terms by its length and the third by its description, while the
  // first is left as it was made.
  const taskWorkList = [good, { ...short, length: 1 }, { ...silent, description: 'Hello' }];
  // The code reports the failures although the good video has been saved, as the list below shows.
  expect(await post('/task/work/save', { taskId: TIKTOK_VIDEOS, taskWorkList })).toBe(673);

  const [saved, ...others]: TaskWork[] = (await get(`/task/work/list?taskId=${TIKTOK_VIDEOS}`)).list;
  expect([saved?.video, others]).toEqual([good.video, []]);
  expect(await post('/task/work/delete', [saved?.id] as object)).toBe(0);
  expect((await get(`/task/work/list?taskId=${TIKTOK_VIDEOS}`)).list).toEqual([]);
});
