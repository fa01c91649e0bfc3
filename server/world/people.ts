import { catalogue, readContent } from './catalogue';
import { Person, type Profile } from './Person';
import type { SampleCountry, World } from './World';

/** A creator's place in the teams, from a member without a team of their own up to the highest leader. */
export type Role = 'wenlo' | 'tollan' | 'tollanPro' | 'dervan' | 'marbel';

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

const creators = readContent<Creator[]>('people');
const teams = readContent<Teams>('teams');

/** What a role's sample creator has beside members. */
const ROLES: Record<Role, Partial<Profile>> = {
  wenlo: { grade: 1, bean: 1240 },
  tollan: { grade: 2, bean: 5200 },
  tollanPro: { grade: 3, bean: 12800, bossLowerStatus: true, currentPct: 60 },
  dervan: { grade: 3, bean: 21400, partnerStatus: true },
  marbel: { grade: 3, bean: 36900, bossStatus: true, defaultPct: 50 },
};

/** The creators of a country: one of each role to sign in as, and the members of their teams. */
export function makePeople(world: World) {
  const { country } = world;
  const known = creators.filter((creator) => creator.country === country);
  const others = [
    ...teams.teams.filter((team) => team.country === country).map(({ leader }) => leader),
    ...teams.creators[country],
  ];
  const people = [...known, ...others].map((creator, index) => makePerson(world, creator, index));
  const [wenlo, tollan, tollanPro, dervan, marbel, ...members] = people as [Person, Person, Person, Person, Person];

  for (const [role, person] of Object.entries({ wenlo, tollan, tollanPro, dervan, marbel })) {
    person.role = role as Role;
    person.token = `${role}-${country}`;
    Object.assign(person.profile, ROLES[role as Role]);
    person.lastLogin = world.startedAt;
  }

  dervan.lead(tollan, ...members.splice(0, 5));
  marbel.lead(tollanPro, ...members.splice(0, 6));
  tollan.lead(wenlo, ...members.splice(0, 11));
  tollanPro.lead(...members.splice(0, 14));

  for (const leader of [dervan, marbel]) leader.agent = makeAgent(world);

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
