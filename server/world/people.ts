import { catalogue, readContent } from './catalogue';
import { Person, type Profile } from './Person';
import { formTeams } from './teams';
import type { SampleCountry, World } from './World';

/** A creator's place in the teams, from somebody who belongs to none up to the highest leader. */
export type Role = 'newcomer' | 'wenlo' | 'tollan' | 'tollanPro' | 'dervan' | 'marbel';

type Creator = {
  /** The name of their picture in `server/content/art/people`. */
  picture: string;
  name: string;
  tiktok: string;
  country?: SampleCountry;
  followers?: number;
  category?: string;
  bio?: string;
};
type Teams = { teams: { country: SampleCountry; leader: Creator }[]; creators: Record<SampleCountry, Creator[]> };

/** The first creators of a country have its roles. */
type Seated = [wenlo: Person, tollan: Person, tollanPro: Person, dervan: Person, marbel: Person, ...others: Person[]];

const creators = readContent<Creator[]>('people');
const teams = readContent<Teams>('teams');

/** What a role's sample creator has beside members. */
const ROLES: Record<Role, Partial<Profile>> = {
  newcomer: { grade: 1, bean: 120 },
  wenlo: { grade: 1, bean: 1240 },
  tollan: { grade: 2, bean: 5200 },
  tollanPro: { grade: 3, bean: 12800, currentPct: 60 },
  dervan: { grade: 3, bean: 21400, partnerStatus: true },
  marbel: { grade: 3, bean: 36900, bossStatus: true, defaultPct: 50 },
};

/** The creators of a country: one of each role to sign in as, leaders of other teams, and whom they all lead. */
export function makePeople(world: World) {
  const { country } = world;
  const known = creators.filter((creator) => creator.country === country);
  const leading = teams.teams.filter((team) => team.country === country).map(({ leader }) => leader);
  const people = [...known, ...leading, ...teams.creators[country]].map((creator, index) =>
    makePerson(world, creator, index),
  );
  const [wenlo, tollan, tollanPro, dervan, marbel, ...others] = people as Seated;
  const leaders = others.splice(known.length - 5, leading.length);
  const newcomer = others.at(-2) as Person; // the last ones stay without a team

  for (const [role, person] of Object.entries({ newcomer, wenlo, tollan, tollanPro, dervan, marbel })) {
    person.role = role as Role;
    person.token = `${role}-${country}`;
    Object.assign(person.profile, ROLES[role as Role]);
    person.lastLogin = world.startedAt;
  }
  for (const leader of [dervan, marbel]) leader.agent = makeAgent(world);
  formTeams({ wenlo, tollan, tollanPro, dervan, marbel }, leaders, others);

  return people;
}

/** Who looks after the highest leaders of a country. */
const makeAgent = ({ country, hosts }: World): Person['agent'] => ({
  sysUserId: 900,
  sysUserUsername: country === 'ID' ? 'Dewi (Vantaro)' : 'Ploy (Vantaro)',
  sysUserHead: `${hosts.files}/people/${country === 'ID' ? '07' : '30'}.svg`,
  sysUserWhatsapp: '8125559000',
  line: 'vantaro.care',
});

function makePerson(world: World, creator: Creator, index: number) {
  const id = (world.country === 'ID' ? 10_000 : 20_000) + index + 1;
  const category = catalogue.find(({ key }) => key === creator.category) ?? catalogue[index % catalogue.length];
  const others = catalogue.slice(0, index % 4).filter((other) => other !== category);
  const person = new Person(world, id, {
    account: (id * 7919).toString(36).padStart(6, 'v').slice(-6),
    name: creator.name,
    head: `${world.hosts.files}/people/${creator.picture}.svg`,
    tiktok: creator.tiktok,
    whatsApp: `${world.country === 'ID' ? '812' : '81'}5550${String(index).padStart(3, '0')}`,
    line: world.country === 'TH' ? creator.tiktok.replace('.', '') : '',
    grade: 1 + (index % 3),
    bean: 800 + index * 150,
    categoryTagList: category ? [category, ...others].map((sold) => sold.category[world.language]) : [],
  });
  if (category) person.categoryId = catalogue.indexOf(category) + 1;
  person.introduce = creator.bio ?? '';
  person.followers = creator.followers ?? 700 + index * 190;
  return person;
}
