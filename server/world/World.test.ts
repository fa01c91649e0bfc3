/*
 * Builds one world per country as the module loads and checks that its sample data agrees with
 * itself and with what the application makes of it.
 */
import { teamRole } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';
import type { SampleHosts } from '@/platform/samplePhone';
import { total } from './Ledger';
import { World } from './World';

const hosts = { files: 'http://files' } as SampleHosts;
const worlds = { ID: new World('ID', hosts), TH: new World('TH', hosts) };

describe.each(Object.values(worlds))('in $country', ({ market, people }) => {
  test.each([
    ['newcomer', 'Wenlo'],
    ['wenlo', 'Wenlo'],
    ['tollan', 'Tollan'],
    ['tollanPro', 'Tollan Pro'],
    ['dervan', 'Dervan'],
    ['marbel', 'Marbel'],
  ])('the application takes the %s for one', async (role, expected) => {
    // The user is saved first because teamRole takes no argument.
    const person = people.find((person) => person.role === role);
    await UserModel.saveUserInfo(person?.user ?? {});
    expect(teamRole()).toBe(expected);
  });

  test('a product earns what its price and rate say', () => {
    // At a price of 50,000 and a rate of 10 percent the commission must be 5,000. Collecting the
    // odd entries lets a failure show them.
    const odd = market.filter(
      ({ goods }) =>
        goods.creatorBrokerage !== Math.round((goods.saleMinPrice * goods.creatorRatePct) / 100) ||
        goods.saleMaxPrice < goods.saleMinPrice ||
        goods.saleQuantity < goods.saleIncreasedQuantity,
    );
    expect(odd).toEqual([]);
  });

  // The ledger's total takes in every estimated entry whatever its type, so an income type that
  // asUser omits makes the two differ.
  test('nothing that a creator still waits for is left out of their record', () => {
    for (const { ledger, user } of people)
      expect(user.estimatedCoin).toBe(total(ledger.entries.filter(({ state }) => state === 'estimated')));
  });
});

// Goods that drew on unseeded chance would differ between the two worlds.
test('a world is the same at every start', () => {
  const again = new World('ID', hosts);
  expect(again.market.map(({ goods }) => goods)).toEqual(worlds.ID.market.map(({ goods }) => goods));
});
