import { getMills } from '@/app/tools/dates';
import { TARGETED, type Task, type TaskCondition, type TaskTerms } from '@/missions/records';
import { readContent } from './catalogue';
import { makeClips } from './clips';
import { DAY, formatTime } from './time';
import type { SampleCountry, World } from './World';

/** A campaign as `server/content/campaigns.json` describes it. */
type Campaign = {
  key: string;
  brand: string;
  name: Record<World['language'], string>;
  kind: 'TikTok videos' | 'drive links';
  /** In the main unit of the country's money. */
  award: Record<SampleCountry, number>;
  places: number;
  joined: number;
  days: number;
  videos: number;
  'minimum seconds': number;
  hashtags: string[];
  conditions: Record<'level' | 'followers' | 'average views', number>;
  script: Record<World['language'], string>;
};

/** Campaigns that are not open yet, and the one that is offered to chosen creators. */
const ANNOUNCED = ['10', '12'];
const OFFERED = '11';

export const makeCampaigns = (world: World) =>
  readContent<Campaign[]>('campaigns').map((campaign) => makeCampaign(world, campaign));

/** Whether the time to sign up is over. */
export const hasEnded = ({ endTime }: Task) => getMills(endTime) < Date.now();

/** The terms of a targeted campaign for those whom it has chosen: fewer videos, and more for them. */
export const offerOf = ({ kind, award, workCount }: Task): TaskTerms | undefined =>
  kind === TARGETED
    ? { award: Number(award) * 1.5, prepaidAward: Number(award) / 2, workCount: workCount - 2 }
    : undefined;

function makeCampaign(world: World, campaign: Campaign): Task {
  const { country, hosts, language, market, startedAt } = world;
  const { key, brand, days } = campaign;
  const isAnnounced = ANNOUNCED.includes(key);
  const startTime = startedAt + (isAnnounced ? 3 : days - 30) * DAY;
  const award = campaign.award[country] * (country === 'ID' ? 1 : 100);
  return {
    id: Number(key),
    name: campaign.name[language],
    kind: key === OFFERED ? TARGETED : 1,
    type: campaign.kind === 'drive links' ? 1 : 2,
    showStatus: isAnnounced ? 0 : 1,
    startTime: formatTime(startTime),
    endTime: formatTime(startedAt + (isAnnounced ? days + 3 : days) * DAY),
    createTime: formatTime(startTime - DAY),
    award,
    prepaidAward: Number(key) % 3 ? 0 : award / 5,
    currentUserCount: campaign.joined,
    maxUserCount: campaign.places,
    workCount: campaign.videos,
    showImgList: [`${hosts.files}/campaigns/${key}.svg`],
    brandImg: `${hosts.files}/campaigns/logos/${key}.svg`,
    brandName: brand,
    goodsShowStatus: 1,
    salesGoodsList: market.slice(Number(key) * 3, Number(key) * 3 + 3).map(({ goods }) => goods),
    linkAllGoodsStatus: 0,
    accountConditionList: conditionsOf(campaign),
    workConditionList: [
      { type: 201, valueStr: campaign.hashtags.map((tag) => `#${tag}`).join(' ') },
      { type: 202, valueInt: campaign['minimum seconds'] },
    ],
    content: campaign.script[language],
    caseVideoList: makeClips(world).slice(0, 3),
  };
}

const conditionsOf = ({ conditions }: Campaign): TaskCondition[] => [
  { type: 101, valueInt: conditions.level },
  { type: 102, valueInt: conditions.followers },
  { type: 104, valueInt: conditions['average views'] },
];
