import type { Task } from '@/campaigns/records';
import type { SampleHosts } from '@/platform/samplePhone';
import { type ListedBank, makeBanks } from './banks';
import { makeCampaigns } from './campaigns';
import type { FollowerOrder } from './FollowerOrder';
import { makeFollows } from './follows';
import { makeHistory } from './history';
import { type Level, makeLevels } from './levels';
import { type Category, type MarketEntry, makeCategories, makeMarket } from './market';
import type { Person } from './Person';
import { makePeople } from './people';
import { makeRooms } from './rooms';
import type { TeamRequest } from './TeamRequest';
import { makeRequests } from './teams';

export type SampleCountry = 'ID' | 'TH';

/** What one country's server knows. It is made anew for every start and agrees with itself. */
export class World {
  readonly startedAt = Date.now();
  readonly language: 'id' | 'th';
  readonly categories: Category[];
  readonly market: MarketEntry[];
  readonly campaigns: Task[];
  readonly banks: ListedBank[];
  /** The ladder of prizes. */
  readonly levels: Level[];
  readonly people: Person[];
  /** Who wants to join a team, or to leave it. */
  readonly requests: TeamRequest[] = [];
  /** Followers that creators have exchanged coins for. */
  readonly followerOrders: FollowerOrder[] = [];
  private lastId = 100_000;

  constructor(
    readonly country: SampleCountry,
    readonly hosts: SampleHosts,
  ) {
    this.language = country === 'ID' ? 'id' : 'th';
    this.categories = makeCategories(this);
    this.market = makeMarket(this);
    this.campaigns = makeCampaigns(this);
    this.banks = makeBanks(this);
    this.levels = makeLevels(this);
    this.people = makePeople(this);
    makeHistory(this);
    makeFollows(this);
    makeRequests(this);
    makeRooms(this);
  }

  /** For whatever needs a number of its own: orders, withdrawals … */
  newId() {
    return ++this.lastId;
  }
}
