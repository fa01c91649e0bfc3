/*
 * Serves the home tab: banners that open pages of the app, and lists of creators ranked by
 * followers or by sales. The banners of the country and the ranking by followers are prepared
 * once, when the routes are built. Sales are worked out from the ledgers on each request, so that
 * ranking follows new orders.
 */
import { Hono } from 'hono';
import type { LinkedName } from '@/app/navigation/linkedPages';
import { IncomeRecordType } from '@/wallet/records';
import { answer, answerPage } from '../answer';
import type { Api } from '../session';
import { catalogue, readContent } from '../world/catalogue';
import { sum } from '../world/Ledger';
import type { Person } from '../world/Person';
import { periodOf, productsOf } from '../world/statistics';
import type { SampleCountry, World } from '../world/World';

/**
 * The text in `leads to` has to match a key of `TARGETS` exactly, as the link's action is looked
 * up by it.
 */
type Banner = { file: string; country: string; 'leads to': string };

/** The pages that the banners' pictures promise. */
const TARGETS: Record<string, LinkedName> = {
  'the list of brand campaigns': 'CompaignPage',
  'the explanation of the cashback': 'Level',
  'the creator list': 'CelebrityList',
  'the invitation page': 'InvitePage',
  'the ladder of prizes': 'MissionHallPage',
  'the marketplace, free samples first': 'SelectionProduct',
};

/** The kinds of creators to choose from. The first shows all. */
const KINDS = [[], ['beauty', 'skin-care'], ['mother-baby'], ['food-drinks'], ['kitchen-home']];

/** The home tab: banners, and the creators to look up to. */
export function home({ country, hosts, people }: World) {
  const banners = readContent<Banner[]>('banners')
    .filter((banner) => banner.country === country)
    .map(({ file, ...banner }) => ({
      file,
      linkUrl: JSON.stringify({ action: TARGETS[banner['leads to']], params: {} }),
    }));
  // People are sorted in a copy, because the rest of the server shares this list.
  const byFollowers = people.toSorted((a, b) => b.followers - a.followers).map(asCelebrity);
  const bySales = () => people.map((person) => asSeller(person, country)).sort((a, b) => b.salesGmv - a.salesGmv);

  return new Hono<Api>()
    .get('/banner/list', (c) => {
      // The site only selects the folder of the pictures, 1 if none is given; the banners and
      // their links are the same for all.
      const place = `${hosts.files}/banners/${c.req.query('siteId') ?? 1}`;
      return answer(c, { list: banners.map(({ file, linkUrl }) => ({ imgUrl: `${place}/${file}`, linkUrl })) });
    })
    .get('/celebrity/list', (c) => {
      // Type 1 keeps beauty and skin care. A missing or unknown type ends in an empty list of
      // kinds, which lets everybody through.
      const kinds = KINDS[Number(c.req.query('type') ?? 0)] ?? [];
      return answerPage(
        c,
        byFollowers.filter(({ category }) => kinds.length === 0 || kinds.includes(category)),
      );
    })
    .get('/celebrity/list_home', (c) => answerPage(c, byFollowers))
    .get('/user/list_by_gmv', (c) => {
      // 0 or no category shows all sellers.
      const category = Number(c.req.query('categoryId') ?? 0);
      return answerPage(
        c,
        bySales().filter(({ categoryId }) => !category || categoryId === category),
      );
    });
}

/**
 * Category ids start at 1 and the catalogue at index 0, so category 1 is read from `catalogue[0]`.
 */
const asCelebrity = ({ profile, followers, introduce, categoryId }: Person) => ({
  name: profile.name,
  username: profile.tiktok,
  head: profile.head,
  followers,
  introduce,
  category: catalogue[categoryId - 1]?.key ?? '',
});

/**
 * Sums up a creator's own sales over the whole time, without those of the team. The pieces and
 * revenue cover all products, while only the first three are shown. Revenue is rounded after
 * adding: a sum of 12345 stays 12345 in Indonesia and becomes 123 elsewhere.
 */
function asSeller(person: Person, country: SampleCountry) {
  const products = productsOf(person.ledger.income(IncomeRecordType.sales), periodOf(0));
  return {
    userHead: person.profile.head,
    userName: person.profile.name,
    tiktokUserName: person.profile.tiktok,
    introduce: person.introduce,
    followers: person.followers,
    categoryId: person.categoryId,
    categoryList: person.profile.categoryTagList.map((categoryName) => ({ categoryName })),
    salesGoodsList: products.slice(0, 3).map(({ goods }) => goods),
    salesQuantity: sum(products.map(({ pieces }) => pieces)),
    // In the main unit, unlike all other amounts.
    salesGmv: Math.round(sum(products.map(({ revenue }) => revenue)) / (country === 'ID' ? 1 : 100)),
  };
}
