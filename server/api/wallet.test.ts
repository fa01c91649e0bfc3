/*
 * Follows money through the wallet: the account it goes to, the withdrawal with its possible ends,
 * and the orders and bonuses it comes from. Tests that change something build a world of their own
 * through newcomer, while those that only read share one. Most compare the balance before and
 * after instead of expecting fixed sums.
 */
import type { SampleHosts } from '@/platform/samplePhone';
import { IncomeRecordType as Income, type IncomeRecord } from '@/wallet/records';
import { total } from '../world/Ledger';
import type { MarketEntry } from '../world/market';
import type { Person } from '../world/Person';
import { World } from '../world/World';
import { askAs } from './askAs';

const world = new World('ID', { files: 'http://files' } as SampleHosts);
const MERAPI = 8;
const WALLET = 14;
/**
 * This is exactly the smallest withdrawal allowed in this country, so a lower amount would be
 * refused before the rules under test are reached.
 */
const AMOUNT = 100_000;
const filled = { accountHolderName: 'Sinta', accountNumber: '0012345678' };

/** A creator who has never withdrawn anything. */
const newcomer = () => askedAs(new World('ID', { files: 'http://files' } as SampleHosts).people[0] as Person);
const askedAs = (person: Person) => ({ person, ...askAs(person) });

test('everybody has one account, whose bank and kind follow from the bank that was chosen', async () => {
  const { get, post } = newcomer();
  // No bank has the id 0, and this refusal stores nothing, so the next attempt can still succeed.
  expect(await post('/coin/account/save', { ...filled, bankId: 0 })).toBe(500);
  expect(await post('/coin/account/save', { ...filled, bankId: MERAPI })).toBe(0);
  expect(await post('/coin/account/save', { ...filled, bankId: MERAPI })).toBe(500);

  const [account] = (await get('/coin/account/list')).list;
  // The request names the bank by id alone. Its type and name are filled in by the server.
  expect(account).toEqual({ ...filled, id: account.id, type: 1, bankName: 'Merapi' });
  expect(await post('/coin/account/update', { ...filled, bankId: WALLET, withdrawAccountId: account.id })).toBe(0);
  // An update keeps the id of the account, while type and name change with the bank.
  expect((await get('/coin/account/list')).list).toEqual([{ ...account, type: 2, bankName: 'KantongKita' }]);
});

// Each step is passed to moveOn, where a text is the reason for a refusal. One text ends the
// withdrawal at the check, and an empty step followed by a text ends it at the bank. In both cases
// the money comes back, so the difference is 0.
test.each([
  ['transferred', ['', ''], { checkStatus: 1, withdrawStatus: 1 }, -AMOUNT],
  ['denied', ['Wrong name'], { checkStatus: 2, remark: 'Wrong name' }, 0],
  ['returned by the bank', ['', 'Closed'], { withdrawStatus: 2, withdrawErrorRemark: 'Closed' }, 0],
])('a withdrawal is %s', async (_, steps, outcome, difference) => {
  const { person, get, post } = newcomer();
  await post('/coin/account/save', { ...filled, bankId: MERAPI });
  const balance = person.ledger.balance('money');
  const body = { coinCount: AMOUNT, withdrawAccountId: person.account?.id };
  // This has to come before the withdrawal that succeeds, because after it the 24-hour rule would
  // answer with 620 first.
  expect(await post('/coin/withdraw', { ...body, coinCount: balance + 1 })).toBe(621);
  expect(await post('/coin/withdraw', body)).toBe(0);
  // The amount leaves the balance as soon as it is asked for, before anybody has decided on it.
  expect((await get('/user/info')).unlockCoin).toBe(balance - AMOUNT);
  expect(await post('/coin/withdraw', body)).toBe(620);

  for (const refusal of steps) person.moveOn(refusal);
  const records: IncomeRecord[] = (await get('/coin/coin_list?type=2')).list;
  // The transaction id of a withdrawal record is also the id under which its details are found.
  const info = await get(`/coin/withdraw_info?withdrawApplyId=${records[0]?.transactionId}`);
  expect(info).toMatchObject({ value: AMOUNT, accountNumber: filled.accountNumber, ...outcome });
  expect((await get('/user/info')).unlockCoin).toBe(balance + difference);
});

test('an order becomes money when it is settled, and nothing when it comes back', async () => {
  const { person, get } = newcomer();
  const offer = world.market.find(({ goods }) => goods.saleMinPrice > 100_000) as MarketEntry;
  // Two orders of the same offer meet different ends, so one comparison of before and after covers
  // both.
  const [settled, refunded] = [person.sell(offer, 2), person.sell(offer)];
  const before = await get('/user/info');

  person.settle(settled);
  refunded.refund();
  const after = await get('/user/info');
  expect(after.unlockCoin - before.unlockCoin).toBe(settled.amount);
  // The estimate loses both orders, one because it has become money and the other because it has
  // come back. Only the first shows up in the balance.
  expect(before.salesCoinEstimated - after.salesCoinEstimated).toBe(settled.amount + refunded.price / 100);
  expect(after.score - before.score).toBe(2000);
});

test('an invitation bonus names the friends, and who has invited them', async () => {
  const leader = world.people.find(({ role }) => role === 'tollan') as Person;
  const { get } = askedAs(leader);
  const records: IncomeRecord[] = (await get('/coin/coin_list?type=1&limit=1000')).list;
  const bonus = records.find(({ type }) => type === Income.invitation);
  const settlement = `settlementId=${bonus?.transactionId}`;
  const friends = await get(`/settlement/register/lower_list?${settlement}`);
  const inviters = await get(`/settlement/register/upper_list?${settlement}`);
  // The bonus can be looked at by friends or by inviters, and both views must add up to the amount
  // in the ledger.
  expect([friends.amount, inviters.amount]).toEqual([bonus?.value, bonus?.value]);

  const { name, head } = leader.profile;
  const [friend] = friends.page.list;
  expect(leader.team.members.map(({ profile }) => profile.name)).toContain(friend.lowerUserName);
  expect(inviters.page.list[0]).toEqual({ upperUserName: name, upperUserHead: head });
});

test('nobody has ever withdrawn more than there was', () => {
  for (const { ledger } of world.people) {
    const moments = ledger.withdrawals.map(({ time }) => time);
    // For each withdrawal, this adds up the money entries settled by that moment. Entries without
    // a settled time count as settled at Infinity and so stay out.
    const balances = moments.map((moment) =>
      total(
        ledger.entries.filter(
          ({ purse, transaction: { settledTime = Infinity } }) => purse === 'money' && settledTime <= moment,
        ),
      ),
    );
    // The 0 keeps the result at 0 for people without withdrawals, where Math.min would otherwise
    // give Infinity. Any negative balance pulls it below 0.
    expect(Math.min(0, ...balances)).toBe(0);
  }
});
