import type { TeamUserInfo } from '@/income/records';
import type { LowerUserInfo, MemberSalesRow, UpperUserInfo } from '@/team/records';
import { type Person, sum } from './Person';
import { DAY, formatTime } from './time';

const MAX_MEMBERS = 20;
const profileOf = ({ id, profile, followers, lastLogin, members }: Person) => ({
  userId: id,
  userName: profile.name,
  userHead: profile.head,
  userGrade: profile.grade,
  tiktokUserName: profile.tiktok,
  tiktokId: profile.tiktok,
  whatsApp: profile.whatsApp,
  line: profile.line,
  followers,
  categoryTagList: profile.categoryTagList,
  lastLoginTime: formatTime(lastLogin),
  lowerCount: members.length,
});

const membersOfMembers = (person: Person) => person.members.flatMap(({ members }) => members);

const revenueOf = (people: Person[], since?: number) => sum(people.map((person) => person.revenue(since)));

const piecesSoldBy = (people: Person[]) => sum(people.flatMap(({ sales }) => sales.map(({ quantity }) => quantity)));

export const teamRevenue = (person: Person) => revenueOf([person, ...person.members, ...membersOfMembers(person)]);

/** A member as the leader sees them. */
export const asMember = (person: Person, since?: number): LowerUserInfo => ({
  ...profileOf(person),
  gmvEstToUpper: person.revenue(since),
  gmvEstLowerToUpperUpper: revenueOf(person.members, since),
  teamSalesCoinEstToUpper: person.bonusForLeader(false, since),
  teamSalesCoinActualToUpper: person.bonusForLeader(true, since),
  teamTaskCoinEstToUpper: 0,
  teamTaskCoinActualToUpper: 0,
});

/** A leader as the members see them. */
export const asLeader = (person: Person): UpperUserInfo => ({
  ...profileOf(person),
  maxLowerCount: MAX_MEMBERS,
  lowerLowerCount: membersOfMembers(person).length,
  productQuantity: piecesSoldBy([person]),
  lowerProductQuantity: piecesSoldBy(person.members),
  lowerLowerProductQuantity: piecesSoldBy(membersOfMembers(person)),
  gmvEst: person.revenue(),
  lowerGmvEst: revenueOf(person.members),
  lowerLowerGmvEst: revenueOf(membersOfMembers(person)),
});

/** A creator's own team in a period. */
export const teamOf = (person: Person, rank: number, since?: number): TeamUserInfo => ({
  ...profileOf(person),
  rank,
  lowerLowerCount: membersOfMembers(person).length,
  maxLowerCount: MAX_MEMBERS,
  lastMaxLowerCount: MAX_MEMBERS,
  remainIncreaseCount: 3,
  statisticalTime: formatTime(Date.now()),
  bindTime: formatTime(Date.now() - 60 * DAY),
  gmvEst: person.revenue(since),
  lowerGmvEst: revenueOf(person.members, since),
  lowerLowerGmvEst: revenueOf(membersOfMembers(person), since),
  teamSalesCoinEst: sum(person.members.map((member) => member.bonusForLeader(false, since))),
  teamSalesCoinActual: sum(person.members.map((member) => member.bonusForLeader(true, since))),
});

export const salesOf = (person: Person): MemberSalesRow[] =>
  person.sales.map(({ entry: { goods }, quantity }) => ({
    goodsId: goods.id,
    productImage: goods.productImage,
    productName: goods.productName,
    salePrice: goods.saleMinPrice,
    salesAmountSearch: quantity * goods.saleMinPrice,
    salesCountSearch: quantity,
  }));
