/*
 * Answers the calls of the home tab for one world. Banners and celebrities are put together once,
 * when the routes are made, while the list with sales is computed for each request and so follows
 * new ones.
 */
import { Hono } from 'hono';
import { answer, answerPage } from './answer';
import type { Api } from './session';
import { readContent } from './world/catalogue';
import type { World } from './world/World';

type Banner = { file: string; country: string };

/** Where the pictures of the banners lead, in the order of `banners.json`. */
const TARGETS = ['CampaignPage', 'LevelPage', 'CelebrityList', 'InvitePage', 'SelectionProductPage'];

/** The home tab: banners, and the creators to look up to. */
export function home({ country, hosts, people }: World) {
  // The filter must come before the map: `index` then counts the banners of this country alone,
  // and its third one leads to `TARGETS[2]`, "CelebrityList".
  const banners = readContent<Banner[]>('banners')
    .filter((banner) => banner.country === country)
    .map(({ file }, index) => ({
      imgUrl: `${hosts.files}/banners/${file}`,
      linkUrl: JSON.stringify({ action: TARGETS[index], params: {} }),
    }));
  const celebrities = people.map(({ profile, followers }) => ({
    name: profile.name,
    username: profile.tiktok,
    head: profile.head,
    followers,
    introduce: '',
  }));

  // Both celebrity addresses give the same list. In the list with sales, `salesQuantity` counts
  // sales and not pieces, but `salesGmv` multiplies by the pieces: 2 at 10 and 1 at 5 make 2 sales
  // and 25.
  return new Hono<Api>()
    .get('/banner/list', (c) => answer(c, { list: banners }))
    .get('/celebrity/list', (c) => answerPage(c, celebrities))
    .get('/celebrity/list_home', (c) => answerPage(c, celebrities))
    .get('/user/list_by_gmv', (c) =>
      answerPage(
        c,
        people.map(({ profile, followers, sales }) => ({
          userHead: profile.head,
          userName: profile.name,
          tiktokUserName: profile.tiktok,
          introduce: '',
          followers,
          categoryList: [],
          salesGoodsList: sales.slice(0, 3).map(({ entry }) => entry.goods),
          salesQuantity: sales.length,
          salesGmv: sales.reduce((total, { entry, quantity }) => total + entry.goods.saleMinPrice * quantity, 0),
        })),
      ),
    );
}
