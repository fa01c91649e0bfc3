import type { SampleHosts } from '@/platform/samplePhone';
import { type Category, type MarketEntry, makeCategories, makeMarket } from './market';
import type { Person } from './Person';
import { makePeople } from './people';

export type SampleCountry = 'ID' | 'TH';

/** What one country's server knows. It is made anew for every start and agrees with itself. */
export class World {
  readonly startedAt = Date.now();
  readonly language: 'id' | 'th';
  readonly categories: Category[];
  readonly market: MarketEntry[];
  readonly people: Person[];

  constructor(
    readonly country: SampleCountry,
    readonly hosts: SampleHosts,
  ) {
    this.language = country === 'ID' ? 'id' : 'th';
    this.categories = makeCategories(this);
    this.market = makeMarket(this);
    this.people = makePeople(this);
  }
}
