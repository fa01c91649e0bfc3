/*
 * Tests the exchange of follows through the same calls that the client makes, signed in as one
 * sample person. Since real follows happen outside the server, the tests change them directly on
 * the person, then ask the routes what came of it. They go through checking a new follow,
 * reporting and answering in both directions, and buying followers with coins. Lists are fetched
 * again after each step, so the assertions see the stored state.
 */
import { CoinSource, type FollowingRecord, FollowState, type RecommendUser, RelationState } from '@/follows/records';
import type { SampleHosts } from '@/platform/samplePhone';
import type { FollowerOrder } from '../world/FollowerOrder';
import type { Person } from '../world/Person';
import { World } from '../world/World';
import { askAs } from './askAs';

let world: World;
let person: Person;
let api: ReturnType<typeof askAs>;

// Each test gets its own world, because the tests change follows, coins and relations in place.
beforeEach(() => {
  world = new World('ID', { files: 'http://files' } as SampleHosts);
  person = world.people.find(({ role }) => role === 'tollan') as Person;
  api = askAs(person);
});

/** Says that the first recommended creator is followed, after something has happened on TikTok. */
async function follow(onTikTok: (creator: Person) => void) {
  const [card]: RecommendUser[] = (await api.get('/following/recommend_list')).recommendUserList;
  // The change has to happen before the submission, as that is what the check is about.
  onTikTok(world.people.find(({ profile }) => profile.tiktok === card?.tiktokId) as Person);
  expect(await api.post('/following/submit', { buyId: card?.id, followingStatus: true })).toBe(0);
  const order = world.followerOrders.find(({ id }) => id === card?.id) as FollowerOrder;
  const id = order.follows.at(-1)?.id;
  // The first two looks still find the check waiting; the third one, in the return below, brings
  // the result.
  for (let look = 1; look <= 2; look++)
    expect(await api.get(`/following/submit_result?id=${id}`)).toEqual({ result: { status: FollowState.waiting } });
  return (await api.get(`/following/submit_result?id=${id}`)).result;
}

// Both failures pay nothing, but `type` tells them apart: 0 when there is no follow, 1 when the
// follows are hidden.
test.each<[string, (creator: Person) => void, object, number]>([
  ['a true follow brings a coin', (creator) => person.follow(creator), { status: FollowState.verified }, 1],
  ['no follow brings none', () => {}, { status: FollowState.failed, type: 0 }, 0],
  [
    'a follow that nobody can see brings none',
    (creator) => {
      person.follow(creator);
      person.showsFollows = false;
    },
    { status: FollowState.failed, type: 1 },
    0,
  ],
])('%s', async (_, onTikTok, result, coins) => {
  const before = person.user.gold;
  expect(await follow(onTikTok)).toEqual(result);
  expect(person.user.gold).toBe(before + coins);
});

/**
 * Type 1 lists those who followed the person, type 2 those whom the person followed.
 */
const listed = async (type: number, relation: number): Promise<FollowingRecord> =>
  (await api.get(`/following/list?type=${type}&sort=1&limit=100`)).list.find(
    ({ status }: FollowingRecord) => status === relation,
  );
const stateOf = async (type: number, id: number) =>
  (await api.get(`/following/list?type=${type}&sort=1&limit=100`)).list.find((one: FollowingRecord) => one.id === id)
    .status;

test('a follower is reported, answers, and is believed', async () => {
  const { id } = await listed(1, RelationState.followed);
  expect(await api.post('/following/cancel_feedback', { followingId: id })).toBe(0);
  // Refused because the follow is still reported: a check needs an answer from the follower first.
  expect(await api.post('/following/appeal_check', { followingId: id, checkStatus: true })).toBe(500);
  person.moveOn();
  expect(await stateOf(1, id)).toBe(RelationState.answered);
  expect(await api.post('/following/appeal_check', { followingId: id, checkStatus: true })).toBe(0);
  expect(await stateOf(1, id)).toBe(RelationState.followed);
});

test.each([true, false])('a reported user says that they follow, and it is %s', async (isTrue) => {
  const { id, atiktokId } = await listed(2, RelationState.reported);
  const creator = world.people.find(({ profile }) => profile.tiktok === atiktokId) as Person;
  // Sets the truth explicitly, whatever the sample data says about these two.
  isTrue ? person.follow(creator) : person.unfollow(creator);
  const { gold, credit } = person.user;
  expect(await api.post('/following/appeal', { followingId: id })).toBe(0);
  expect(await stateOf(2, id)).toBe(RelationState.answered);
  // Moves only this one follow on, so that the changes in coins and credit below come from it
  // alone.
  for (const order of world.followerOrders)
    for (const one of order.follows) if (one.id === id) one.moveOn(person, false);
  expect(await stateOf(2, id)).toBe(isTrue ? RelationState.followed : RelationState.failed);
  // A false claim costs one coin and some credit; a true one leaves both as they were.
  expect(person.user.gold).toBe(isTrue ? gold : gold - 1);
  expect(person.user.credit < credit).toBe(!isTrue);
});

test('the list of coins adds up to the balance, also after an exchange', async () => {
  const balance = async () =>
    (await api.get('/gold/list?limit=1000')).list.reduce((sum: number, { value }: { value: number }) => sum + value, 0);
  expect(await balance()).toBe(person.user.gold);
  expect(await api.post('/following/buy', { buyConfigId: 1 })).toBe(0);
  expect(await balance()).toBe(person.user.gold);
  // The refused purchase must leave no entry, so the newest one is still the 12 coins of the first
  // purchase.
  expect(await api.post('/following/buy', { buyConfigId: 4 })).toBe(500);
  expect((await api.get('/gold/list')).list[0]).toMatchObject({ type: CoinSource.followers, value: -12 });
});
