/*
 * Drives the team routes as people of a sample world and checks both the answers and the state
 * they leave behind. signIn finds a person by role and adds the get and post helpers, where get
 * gives the answered data and post gives a code, 0 for success. The world is built anew before
 * each test, so tests do not affect one another. Within a test the requests build on each other,
 * and their order matters.
 */
import { sumOf } from '@/app/tools/money';
import type { SampleHosts } from '@/platform/samplePhone';
import { type Contribution, ofMembersMember } from '@/team/contributions';
import type { BindRequest, LowerUserInfo, MemberSalesRow } from '@/team/records';
import type { Person } from '../world/Person';
import type { Role } from '../world/people';
import { World } from '../world/World';
import { askAs } from './askAs';

/**
 * The large limit puts the whole list on one page, because the sums below would come out too small
 * if rows were left for a second page.
 */
const ALL = 'page=1&limit=1000&sort=1&sortType=2';

let world: World;
beforeEach(() => {
  world = new World('ID', { files: 'http://files' } as SampleHosts);
});

function signIn(role: Role) {
  const person = world.people.find((person) => person.role === role) as Person;
  return { person, ...askAs(person) };
}

// Both rows run the same check one level apart: they differ in the two lists that are asked for
// and in the field that holds a row's sales.
test.each([
  ['dervan', 'lower_user_list_by_partner', 'lower_lower_user_list', 'gmvEstToUpper'],
  ['marbel', 'lower_user_list_by_boss', 'lower_lower_user_list_by_boss', 'gmvEstToUpperUpper'],
] as const)("what a %s's members bring by their own members is what those bring", async (role, upper, lower, sales) => {
  const { get } = signIn(role);
  const { list: members }: { list: LowerUserInfo[] } = await get(`/team/${upper}?filterType=0&${ALL}`);
  for (const member of members) {
    const { list } = await get(`/team/${lower}?lowerUserId=${member.userId}&${ALL}`);
    // Each row of the lower list is first turned into a contribution, and then one part of it is
    // added up. The three sums must equal the totals that the upper list gives for the same
    // member.
    const sum = (part: keyof Contribution) =>
      sumOf(...list.map((row: LowerUserInfo) => ofMembersMember(row, sales)[part]));
    expect(sum('sales')).toBe(member.gmvEstLowerToUpperUpper);
    expect(sum('estimated')).toBe(member.partnerCoinEstLowerToUpperUpper);
    expect(sum('completed')).toBe(member.partnerCoinActualLowerToUpperUpper);
  }
});

test("a member's sales are the same in the list of members, by product and by brand", async () => {
  const { get } = signIn('tollan');
  const { list: members }: { list: LowerUserInfo[] } = await get(`/team/lower_user_list?lowerType=1&${ALL}`);
  // Without this, an empty list would let the test pass, since the loop would compare nothing.
  expect(members.length).toBeGreaterThan(0);
  for (const { userId, gmvEstToUpper } of members)
    for (const type of [1, 2]) {
      // Both types must add up to the same figure, because they only group the same sales
      // differently.
      const { list } = await get(`/order/lower_sales_list?userId=${userId}&type=${type}&${ALL}`);
      expect(sumOf(...list.map(({ salesAmountSearch }: MemberSalesRow) => salesAmountSearch))).toBe(gmvEstToUpper);
    }
});

test('a creator joins a team, may not leave it at once, is refused, and goes when nobody answers', async () => {
  const creator = signIn('newcomer');
  const leader = signIn('tollan');
  // The route sorts by time, newest first, and status 0 keeps the open requests, so the first row
  // is the one just made.
  const latest = async (kind: string): Promise<BindRequest> =>
    (await leader.get(`/team/${kind}_list?status=0`)).list[0];
  const page = async () => JSON.parse((await creator.get('/message/list')).list[0].redirectUrl);

  const upperUserId = leader.person.id;
  expect(await creator.post('/team/bind_apply', { upperUserId })).toBe(0);
  // The first request is still open, so a second one is refused, even to the same leader.
  expect(await creator.post('/team/bind_apply', { upperUserId })).toBe(110202);
  const { id, userName } = await latest('bind');
  expect(userName).toBe(creator.person.profile.name);

  expect(await leader.post('/team/bind_check', { id, isAgree: true })).toBe(0);
  // An answer closes the request, so it cannot be approved twice.
  expect(await leader.post('/team/bind_check', { id, isAgree: true })).toBe(500);
  expect(await page()).toMatchObject({ action: 'MsgTeamPage', params: { pageType: 1 } });
  expect((await creator.get('/user/info')).upperUserId).toBe(upperUserId);
  expect(await creator.post('/team/bind_apply', { upperUserId })).toBe(110201);

  // The creator joined a moment ago and has to stay three days. Moving on three times below is
  // enough to get past that.
  expect(await creator.post('/team/unbind_apply', {})).toBe(110502);
  for (const _ of [1, 2, 3]) creator.person.moveOn();
  expect(await creator.post('/team/unbind_apply', {})).toBe(0);
  expect(await leader.post('/team/unbind_check', { id: (await latest('unbind')).id, isAgree: false })).toBe(0);
  expect(await page()).toMatchObject({ action: 'MsgTeamPage', params: { pageType: 0 } });

  // The refusal closed the earlier request, so a new one is allowed. This one gets no answer, and
  // after three more moves the creator is out of the team.
  expect(await creator.post('/team/unbind_apply', {})).toBe(0);
  for (const _ of [1, 2, 3]) creator.person.moveOn();
  expect(await page()).toMatchObject({ action: 'RecommandTeamPage', params: { pageType: 0 } });
  expect((await creator.get('/user/info')).upperUserId).toBe(0);
});

test('who follows an invitation joins the team, and the inviter finds them among the friends', async () => {
  const creator = signIn('newcomer');
  const inviter = signIn('tollan');
  const follow = ({ person }: typeof inviter) =>
    creator.post('/user/bind_upper_user', { upperUserAccount: person.profile.account });

  // The codes tell the cases apart: 631 for one's own account, 635 for a second leader once the
  // creator has joined the first.
  expect(await follow(creator)).toBe(631);
  expect(await follow(inviter)).toBe(0);
  expect(await follow(signIn('dervan'))).toBe(635);
  const { list } = await inviter.get('/user/lower_list_of_register?sidx=create_time');
  expect(list[0]).toMatchObject({ name: creator.person.profile.name, salesTaskStatus: 0 });
});

// One open request is approved again and again while the circumstances change. A refusal for lack
// of room or of a leader leaves it open, which is why the same id can be used until the last step.
test('a leader takes nobody in whose team is full, who has no leader, or who comes too late', async () => {
  const leader = signIn('tollan');
  const { list } = await leader.get('/team/bind_list?status=0');
  const approve = () => leader.post('/team/bind_check', { id: list[0].id, isAgree: true });
  const { limit, members } = leader.person.team;

  // Setting the limit to the present number of members leaves no room, which must stop both an
  // approval and a new request.
  limit.now = members.length;
  expect(await approve()).toBe(110402);
  expect(await signIn('newcomer').post('/team/bind_apply', { upperUserId: leader.person.id })).toBe(110204);
  expect(await leader.post('/team/increase_max_lower_count', {})).toBe(0);

  // The check for a leader of one's own runs before the one for room, so this step gives 110105
  // whatever the limit is.
  leader.person.leader?.team.release(leader.person);
  expect(await approve()).toBe(110105);
  const applicant = world.requests.find(({ id }) => id === list[0].id)?.creator as Person;
  // The applicant now has a leader, and that is checked first, so the answer is 110403 although
  // the approving leader still has none.
  signIn('dervan').person.team.add(applicant);
  expect(await approve()).toBe(110403);
});

test('who deletes their account leads nobody any more', async () => {
  const leader = signIn('tollan');
  const member = signIn('wenlo');
  const { person } = leader;
  for (const order of person.ledger.orders) person.settle(order);
  expect(await leader.post('/destroy', {})).toBe(0);
  expect((await member.get('/user/info')).upperUserId).toBe(0);
  // The account name is still recognised after the deletion, but following it is refused with its
  // own code.
  expect(await member.post('/user/bind_upper_user', { upperUserAccount: person.profile.account })).toBe(632);
  expect(signIn('dervan').person.team.members).not.toContain(person);
});

test("a Marbel's share reaches the member, and the products of both", async () => {
  const marbel = signIn('marbel');
  const member = signIn('tollanPro');
  const setShare = (currentPct: unknown) =>
    marbel.post('/boss/update_current_pct', { lowerUserId: member.person.id, currentPct });
  const rateFor = async ({ get }: typeof member) =>
    (await get('/boss/goods_brokerage_rate?goodsId=5')).brokerageRatePct;

  // The calls are awaited one after the other, so the accepted share of 50, sent as text, is the
  // one in force afterwards.
  expect([await setShare(29), await setShare(101), await setShare('50')]).toEqual([500, 500, 0]);
  expect(await member.get('/user/info')).toMatchObject({ bossLowerStatus: true, currentPct: 50 });
  // With a share of 50 percent the member gets half the rate of the Marbel, and with 0 below
  // nothing at all.
  expect(await rateFor(member)).toBe((await rateFor(marbel)) / 2);
  expect((await marbel.get(`/boss/lower_user_list?lowerType=2&${ALL}`)).totalCount).toBe(1);

  await setShare(0);
  expect(await rateFor(member)).toBe(0);
  expect((await marbel.get(`/boss/lower_user_list?lowerType=2&${ALL}`)).totalCount).toBe(0);
});
