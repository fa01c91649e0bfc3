import type { Person } from './Person';
import { TeamRequest } from './TeamRequest';
import { DAY } from './time';
import type { World } from './World';

/** From which sales of a month on a team may have so many members. */
export const MEMBER_LIMITS = [
  { count: 10, from: { ID: 0, TH: 0 } },
  { count: 30, from: { ID: 200_000_000, TH: 60_000_000 } },
  { count: 50, from: { ID: 1_000_000_000, TH: 300_000_000 } },
  { count: 100, from: { ID: 3_000_000_000, TH: 900_000_000 } },
];
const NO_LIMIT = 100_000;

/** How many members the leaders have whom nobody can be signed in as. The first one's team is full. */
const TEAM_SIZES = [10, 3, 2, 3, 1, 2];

type Stars = Record<'wenlo' | 'tollan' | 'tollanPro' | 'dervan' | 'marbel', Person>;

/** Forms the teams of a country. The last creators stay without one. */
export function formTeams({ wenlo, tollan, tollanPro, dervan, marbel }: Stars, leaders: Person[], others: Person[]) {
  const free = [...others];
  dervan.team.add(tollan, ...free.splice(0, 5), ...leaders.slice(0, 3));
  marbel.team.add(tollanPro, ...free.splice(0, 6), ...leaders.slice(3));
  tollan.team.add(wenlo, ...free.splice(0, 22));
  tollanPro.team.add(...free.splice(0, 9));
  for (const [index, leader] of leaders.entries()) leader.team.add(...free.splice(0, TEAM_SIZES[index]));

  for (const [index, person] of [wenlo, tollan, tollanPro, dervan, marbel, ...leaders, ...others].entries()) {
    if (person.leader) person.joinedAt = Date.now() - (110 + ((index * 13) % 200)) * DAY;
    const band = MEMBER_LIMITS.find(({ count }) => count >= person.team.members.length);
    const now = person.leadsLeaders ? NO_LIMIT : Number(band?.count);
    person.team.limit = { now, lastMonth: now, raises: 3 };
  }
  tollan.team.limit = { now: 30, lastMonth: 50, raises: 2 }; // sold less than the month before
}

/** What the leaders find when the world begins: requests that wait for an answer, and answered ones. */
export function makeRequests({ people, requests }: World) {
  const strangers = people.filter(({ role, leader, team }) => !role && !leader && !team.members.length);
  const leaders = people.filter(({ role, team }) => role && team.members.length);
  for (const [index, leader] of leaders.entries()) {
    const [first, second, third] = leader.team.members.slice(-3) as [Person, Person, Person];
    const [stranger, other] = strangers.slice(index) as [Person, Person];
    const made: [TeamRequest['kind'], Person, number, TeamRequest['state']][] = [
      ['joining', stranger, 1, 'open'],
      ['joining', other, 15, 'refused'],
      ['leaving', first, 1, 'open'],
      ['leaving', second, 5, 'refused'],
      ['leaving', third, 16, 'refused'],
      ['leaving', other, 30, 'granted by time'],
    ];
    for (const [kind, creator, daysAgo, state] of made) {
      const request = new TeamRequest(kind, creator, leader, Date.now() - daysAgo * DAY);
      request.state = state;
      requests.push(request);
    }
  }
}
