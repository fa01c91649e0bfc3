/*
 * Checks the community's routes as several people see them: likes, coins for tips and the
 * questionnaire, the right to delete comments and the publishing of posts. Every test gets a new
 * world with a small server around it, and signIn picks a person by role and sends requests with
 * their token. People within a test share that world, so what one of them does can be seen through
 * the eyes of another.
 */
import { Hono } from 'hono';
import type { IntegralTask, SocialComment, SocialNews, Survey } from '@/community/records';
import type { SampleHosts } from '@/platform/samplePhone';
import { answerFailure } from '../answer';
import { type Api, recognise } from '../session';
import { Community } from '../world/Community';
import type { Person } from '../world/Person';
import type { Role } from '../world/people';
import { World } from '../world/World';
import { community } from './community';

let world: World;
let api: Hono<Api>;
// Likes, read marks and coins live in these objects, so they are rebuilt before each test. The
// community is made from the same world whose tokens are recognised.
beforeEach(() => {
  world = new World('ID', { files: 'http://files' } as SampleHosts);
  api = new Hono<Api>()
    .onError(answerFailure)
    .use(recognise([world]))
    .route('/', community(new Community(world), 'http://files'));
});

function signIn(role: Role) {
  const person = world.people.find((person) => person.role === role) as Person;
  // Gives the whole answer, so that tests can look at both code and data. Without a body
  // JSON.stringify gives undefined and nothing is sent, as a GET requires.
  const ask = async (method: string, path: string, body?: object) => {
    const headers = { token: person.token };
    const answer = await api.request(`/api${path}`, { method, headers, body: JSON.stringify(body) });
    return answer.json();
  };
  return {
    person,
    ask,
    getPost: async (id: number): Promise<SocialNews> => (await ask('GET', `/social-news?id=${id}`)).data,
  };
}

test('a like is the one of whoever gave it', async () => {
  const [wenlo, tollan] = [signIn('wenlo'), signIn('tollan')];
  const { numPraise } = await wenlo.getPost(1);
  await wenlo.ask('POST', '/praise', { sourceId: 1 });
  // The repeated like must not count: the number grows by one for everybody, while isPraise is
  // true only for the one who gave it.
  await wenlo.ask('POST', '/praise', { sourceId: 1 });
  expect(await wenlo.getPost(1)).toMatchObject({ isPraise: true, numPraise: Number(numPraise) + 1 });
  expect(await tollan.getPost(1)).toMatchObject({ isPraise: false, numPraise: Number(numPraise) + 1 });
});

test('each tip pays whoever watches it once', async () => {
  const { person, ask } = signIn('wenlo');
  const coins = () => person.ledger.balance('coins');
  const before = coins();
  const play = (taskId: number) => ask('POST', `/social-news/finish-play?sourceId=20&taskId=${taskId}`);
  // Post 20 exists, but no tip has the number -1, so nothing is paid.
  await play(-1);
  expect(coins()).toBe(before);
  // The post stands in tips 1 and 2. Three plays still bring 5 coins in all and not 10 or 15,
  // since the post counts as read after the first.
  for (const tip of [1, 1, 2]) await play(tip);
  expect(coins()).toBe(before + 5);
  const { data } = await ask('POST', '/social-news/recommend/task', {});
  const copies = data.flatMap((tip: IntegralTask) => tip.socialNewsVoList?.filter(({ id }) => id === 20));
  // One copy comes from each of the two tips, and both are marked as read although only one play
  // paid.
  expect(copies.map(({ isRead }: SocialNews) => isRead)).toEqual([true, true]);
});

test('the questionnaire pays once, and only when it is complete', async () => {
  const { person, ask } = signIn('wenlo');
  const card = async () => (await ask('POST', '/resource-niche', { resourceNicheCode: 'COMMUNITY' })).data.content;
  expect(await card()).toContain('koin');
  const before = person.ledger.balance('coins');
  const { data: survey }: { data: Survey } = await ask('POST', '/survey', { id: 1 });
  // Takes the first answer to each question, which makes a complete set.
  const questionList = survey.questionList?.map(({ id, answerList }) => ({ id, submitAnswer: [answerList?.[0]?.id] }));
  // The requests run one after the other: one question short is refused, the full set is accepted,
  // and the same set again is refused. The failed first try must not use up the reward.
  const codes = [
    await ask('POST', '/survey/submit', { ...survey, questionList: questionList?.slice(1) }),
    await ask('POST', '/survey/submit', { ...survey, questionList }),
    await ask('POST', '/survey/submit', { ...survey, questionList }),
  ].map(({ code }) => code);
  expect(codes).toEqual([1001, 0, 1001]);
  expect(person.ledger.balance('coins')).toBe(before + 20);
  // Once the coins are paid, the card must no longer promise them.
  expect(await card()).not.toContain('koin');
});

test.each([
  ['its author', 'wenlo', 0],
  ['a moderator', 'dervan', 0],
  ['somebody else', 'tollan', 1001],
] as const)('%s deletes a comment: %s gets %i', async (_, role, code) => {
  const comment = { content: 'Halo', sourceType: 1, sourceId: 2 };
  const { data }: { data: SocialComment } = await signIn('wenlo').ask('POST', '/comments/publish', comment);
  expect(await signIn(role).ask('DELETE', '/comments', { id: data.id })).toMatchObject({ code });
});

test('a post is shown to others after a day, and only publishers can write one', async () => {
  // The picture's address starts with the store that the routes were built with, as publishing
  // demands.
  const post = { type: 0, content: 'Halo', resourceType: 1, resourceUrlList: ['http://files/app/images/1.jpg'] };
  const tollan = signIn('tollan');
  expect(await signIn('wenlo').ask('POST', '/social-news/publish', post)).toMatchObject({ code: 1001 });
  expect(await tollan.ask('POST', '/social-news/publish', post)).toMatchObject({ code: 0 });

  const newest = async (): Promise<SocialNews> => {
    const { data } = await tollan.ask('POST', '/social-news/recommend', { pageNum: 1, pageSize: 1 });
    return data.list[0];
  };
  // Even the author, who asks here, doesn't find the new post in the feed until moveOn has been
  // called.
  expect(await newest()).not.toMatchObject({ content: 'Halo' });
  tollan.person.moveOn();
  expect(await newest()).toMatchObject({ content: 'Halo', userId: tollan.person.id });
});
