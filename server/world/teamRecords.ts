import type { TeamUserInfo } from '@/income/records';
import type { LowerUserInfo, MemberSalesRow, UpperUserInfo } from '@/team/records';
import { IncomeRecordType as Income } from '@/wallet/records';
import { sum } from './Ledger';
import type { Person } from './Person';
import { figuresOf, type Period, periodOf, productsOf, statisticsOf } from './statistics';
import { DAY, formatTime } from './time';

const MAX_MEMBERS = 20;

export const profileOf = ({ id, profile, followers, lastLogin, members }: Person) => ({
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

const countMembersOfMembers = ({ members }: Person) => sum(members.map((member) => member.members.length));

export function teamRevenue({ ledger }: Person) {
  const { gmvEst, lowerGmvEst, lowerLowerGmvEst } = figuresOf(ledger.entries, periodOf(0));
  return gmvEst + lowerGmvEst + lowerLowerGmvEst;
}

/** A member as the leader sees them: what they and their own members have brought. */
export function asMember(member: Person, leader: Person, period: Period): LowerUserInfo {
  const { entries } = leader.ledger;
  const own = figuresOf(
    entries.filter(({ origin }) => origin.member === member),
    period,
  );
  const lower = figuresOf(
    entries.filter(({ origin }) => origin.leader === member),
    period,
  );
  return {
    ...profileOf(member),
    gmvEstToUpper: own.lowerGmvEst,
    salesQuantityToUpper: own.lowerSalesQuantity,
    productQuantityToUpper: own.lowerProductQuantity,
    teamSalesCoinEstToUpper: own.teamSalesCoinEst,
    teamSalesCoinActualToUpper: own.teamSalesCoinActual,
    teamTaskCoinEstToUpper: own.teamTaskCoinEst,
    teamTaskCoinActualToUpper: own.teamTaskCoinActual,
    gmvEstLowerToUpperUpper: lower.lowerLowerGmvEst,
    salesQuantityLowerToUpperUpper: lower.lowerLowerSalesQuantity,
    productQuantityLowerToUpperUpper: lower.lowerLowerProductQuantity,
    salesCoinEstLowerToUpperUpper: lower.partnerSalesCoinEst,
    salesCoinActualLowerToUpperUpper: lower.partnerSalesCoinActual,
    taskCoinEstLowerToUpperUpper: lower.partnerTaskCoinEst,
    taskCoinActualLowerToUpperUpper: lower.partnerTaskCoinActual,
    partnerCoinEstLowerToUpperUpper: lower.partnerSalesCoinEst + lower.partnerTaskCoinEst,
    partnerCoinActualLowerToUpperUpper: lower.partnerSalesCoinActual + lower.partnerTaskCoinActual,
  };
}

/** A leader as the members see them. */
export function asLeader(person: Person): UpperUserInfo {
  const figures = figuresOf(person.ledger.entries, periodOf(0));
  return {
    ...profileOf(person),
    maxLowerCount: MAX_MEMBERS,
    lowerLowerCount: countMembersOfMembers(person),
    productQuantity: figures.salesQuantity, // pieces, whatever the name says
    lowerProductQuantity: figures.lowerSalesQuantity,
    lowerLowerProductQuantity: figures.lowerLowerSalesQuantity,
    gmvEst: figures.gmvEst,
    lowerGmvEst: figures.lowerGmvEst,
    lowerLowerGmvEst: figures.lowerLowerGmvEst,
  };
}

/** A creator's own team in a period. */
export const teamOf = (person: Person, rank: number, period: Period): TeamUserInfo => ({
  ...profileOf(person),
  ...statisticsOf(person, period),
  rank,
  lowerLowerCount: countMembersOfMembers(person),
  maxLowerCount: MAX_MEMBERS,
  lastMaxLowerCount: MAX_MEMBERS,
  remainIncreaseCount: 3,
  statisticalTime: formatTime(Date.now()),
  bindTime: formatTime(Date.now() - 60 * DAY),
});

export const salesOf = (person: Person): MemberSalesRow[] =>
  productsOf(person.ledger.income(Income.sales), periodOf(0)).map(({ goods, revenue, pieces }) => ({
    goodsId: goods.id,
    productImage: goods.productImage,
    productName: goods.productName,
    salePrice: goods.saleMinPrice,
    salesAmountSearch: revenue,
    salesCountSearch: pieces,
  }));
