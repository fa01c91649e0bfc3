import { LINKS, TARGETED, type Task, type TaskCondition, type TaskGoods, type TaskTerms } from '@/campaigns/records';
import { catalogue, readContent } from './catalogue';
import { makeClips, makeMaterial } from './clips';
import { DAY, formatTime, readTime } from './time';
import type { SampleCountry, World } from './World';

type Texts = Record<World['language'], string>;
/** In the main unit of each country's money. */
type Price = Record<SampleCountry, [lowest: number, highest: number]>;

/** A campaign as `server/content/campaigns.json` describes it. */
type Campaign = {
  key: string;
  brand: string;
  name: Texts;
  kind: 'TikTok videos' | 'drive links';
  /** In the main unit of the country's money. */
  award: Record<SampleCountry, number>;
  places: number;
  joined: number;
  /** How long it is still open. Below 0 it has ended. */
  days: number;
  videos: number;
  'minimum seconds': number;
  hashtags: string[];
  /** What the creator must have. Sales are in the main unit of either country's money. */
  conditions: Partial<Record<'level' | 'followers' | 'average views' | 'sales videos' | 'sales', number>>;
  /** The names of the categories that creators should sell from. */
  categories?: string[];
  'more terms'?: Record<'account' | 'videos', Texts>;
  pictures: string[];
  /** Products of the catalogue, or some that only this campaign has. */
  products?: string[];
  'own products'?: { name: Texts; price: Price; description: Texts }[];
  script: Texts;
};

/** Campaigns that are not open yet, and the one that is offered to chosen creators. */
const ANNOUNCED = ['10', '12'];
const OFFERED = '11';

export const makeCampaigns = (world: World) =>
  readContent<Campaign[]>('campaigns').map((campaign) => makeCampaign(world, campaign));

/** Whether the time to sign up is over. */
export const hasEnded = ({ endTime }: Task) => readTime(endTime) < Date.now();

/** The terms of a targeted campaign for those whom it has chosen: fewer videos, and more for them. */
export const offerOf = ({ kind, award, workCount }: Task): TaskTerms | undefined =>
  kind === TARGETED
    ? { award: Number(award) * 1.5, prepaidAward: Number(award) / 2, workCount: workCount - 2 }
    : undefined;

function makeCampaign(world: World, campaign: Campaign): Task {
  const { country, hosts, language, startedAt } = world;
  const { key, brand, days, products = [] } = campaign;
  const isAnnounced = ANNOUNCED.includes(key);
  const startTime = startedAt + (isAnnounced ? 3 : days - 30) * DAY;
  const award = campaign.award[country] * unitOf(country);
  const type = campaign.kind === 'drive links' ? LINKS : 2;
  const showImgList = campaign.pictures.map((picture) => `${hosts.files}/${picture}.svg`);
  const goodsList = campaign['own products']?.map((own) => makeGoods(world, own, showImgList[0]));
  return {
    id: Number(key),
    name: campaign.name[language],
    kind: key === OFFERED ? TARGETED : 1,
    type,
    showStatus: isAnnounced ? 0 : 1,
    startTime: formatTime(startTime),
    endTime: formatTime(startedAt + (isAnnounced ? days + 3 : days) * DAY),
    createTime: formatTime(startTime - DAY),
    award,
    prepaidAward: Number(key) % 3 ? 0 : award / 5,
    currentUserCount: campaign.joined,
    maxUserCount: campaign.places,
    workCount: campaign.videos,
    showImgList,
    brandImg: `${hosts.files}/campaigns/logos/${key}.svg`,
    brandName: brand,
    goodsShowStatus: goodsList ? 2 : Math.min(1, products.length),
    salesGoodsList: products.flatMap((key) => world.market.find(({ product }) => product.key === key)?.goods ?? []),
    goodsList,
    linkAllGoodsStatus: products.length > 1 ? 1 : 0,
    accountConditionList: accountConditions(world, campaign),
    workConditionList: [
      { type: 201, valueStr: campaign.hashtags.map((tag) => `#${tag}`).join(' ') },
      { type: 202, valueInt: campaign['minimum seconds'] },
      ...inWords(299, campaign['more terms']?.videos[language]),
    ],
    content: campaign.script[language],
    // Who sends a link films everything anew. Videos for TikTok may be cut from the brand's own.
    ...(type === LINKS
      ? { caseVideoList: makeClips(world).slice(0, 3) }
      : { imgList: showImgList, ...makeMaterial(world, Number(key)) }),
  };
}

const unitOf = (country: SampleCountry) => (country === 'ID' ? 1 : 100);

function makeGoods(
  { country, language }: World,
  { name, price, description }: NonNullable<Campaign['own products']>[number],
  img = '',
): TaskGoods {
  const [minPrice, maxPrice] = price[country];
  return {
    name: name[language],
    img,
    minPrice: minPrice * unitOf(country),
    maxPrice: maxPrice * unitOf(country),
    description: description[language],
  };
}

function accountConditions({ country, language }: World, campaign: Campaign): TaskCondition[] {
  const { level, followers, sales, ...videos } = campaign.conditions;
  const categories = campaign.categories?.map((key) => {
    const name = catalogue.find((category) => category.key === key)?.category[language];
    return JSON.stringify({ name });
  });
  const numbers = [
    { type: 101, valueInt: level },
    { type: 102, valueInt: followers },
    { type: 104, valueInt: videos['average views'] },
    { type: 105, valueInt: videos['sales videos'] },
    { type: 106, valueInt: sales && sales * unitOf(country) },
  ];
  return [
    ...numbers.filter(({ valueInt }) => valueInt),
    ...inWords(103, categories && JSON.stringify(categories)),
    ...inWords(199, campaign['more terms']?.account[language]),
  ];
}

const inWords = (type: number, valueStr?: string): TaskCondition[] => (valueStr ? [{ type, valueStr }] : []);
