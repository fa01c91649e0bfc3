import { type Context, Hono } from 'hono';
import type { LowerUserInfo } from '@/team/records';
import { answer, answerPage } from '../answer';
import { type Api, signedIn } from '../session';
import { periodOf } from '../world/statistics';
import { asLeader, asMember, salesOf, teamOf, teamRevenue } from '../world/teamRecords';
import type { World } from '../world/World';

/** A creator's team and what its members sell. */
export function team({ people }: World) {
  return new Hono<Api>()
    .get('/team/user_info', (c) => {
      const person = signedIn(c);
      const revenue = teamRevenue(person);
      const rank = people.filter((other) => teamRevenue(other) > revenue).length + 1;
      return answer(c, teamOf(person, rank, askedPeriod(c)));
    })
    .get('/team/upper_user_info', (c) => {
      const leader = people.find(({ id }) => id === Number(c.req.query('upperUserId')));
      return answer(c, leader && { ...asLeader(leader), unbindStatus: Number(signedIn(c).isLeaving) });
    })
    .post('/team/unbind_apply', (c) => {
      signedIn(c).isLeaving = true;
      return answer(c);
    })
    .get('/team/lower_user_list', listMembers)
    .get('/team/lower_user_list_by_partner', listMembers)
    .get('/team/lower_user_list_by_boss', listMembers)
    .get('/user/lower_list_of_register', (c) =>
      answerPage(
        c,
        signedIn(c).members.map(({ user }) => user),
      ),
    )
    .get('/order/lower_sales_list', listSales)
    .get('/order/lower_sales_list_by_boss', listSales);
}

function listSales(c: Context<Api>) {
  const member = signedIn(c).members.find(({ id }) => id === Number(c.req.query('userId')));
  return answerPage(c, member ? salesOf(member) : []);
}

const askedPeriod = (c: Context) => periodOf(Number(c.req.query('filterType')));

/** The columns that members can be sorted by. */
const columns: (keyof LowerUserInfo)[] = ['gmvEstToUpper', 'teamSalesCoinEstToUpper', 'teamSalesCoinActualToUpper'];

function listMembers(c: Context<Api>) {
  const { sort = 1, sortType } = c.req.query();
  const column = columns[Number(sort) - 1] ?? 'gmvEstToUpper';
  const direction = sortType === '1' ? 1 : -1;
  const leader = signedIn(c);
  const members = leader.members.map((member) => asMember(member, leader, askedPeriod(c)));
  return answerPage(
    c,
    members.sort((a, b) => direction * (Number(a[column]) - Number(b[column]))),
  );
}
