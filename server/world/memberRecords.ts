import type { SalesField } from '@/team/contributions';
import type { LowerUserInfo, MemberSalesRow } from '@/team/records';
import { IncomeRecordType as Income } from '@/wallet/records';
import type { Entry } from './Entry';
import { groupBy } from './groupBy';
import { sum, total } from './Ledger';
import type { Order } from './Order';
import type { Person } from './Person';
import { figuresOf, moneyOf, type Period, periodOf, productsOf, soldBy } from './statistics';
import { formatTime, midnight } from './time';

/** A creator as others see them. */
export function profileOf({ id, profile, followers, lastLogin, team, tiktokUser }: Person) {
  return {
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
    lowerCount: team.members.length,
    salesVideos: tiktokUser.salesVideos,
    avgSalesVideoViews: tiktokUser.avgSalesVideoViews,
  };
}

/** What a creator has sold since then, together with the team. */
export function teamRevenue({ ledger }: Person, since = 0) {
  const orders = ledger.income(Income.sales, Income.teamSales, Income.partnerSales);
  return sum(orders.filter(({ time }) => time >= since).map(({ transaction }) => (transaction as Order).base));
}

/** From which sales of 28 days on members are good (1) or promising (2): creators, and a Dervan's Tollans. */
const CLASSES = {
  ID: { creators: [100_000_000, 10_000_000], tollans: [300_000_000, 30_000_000] },
  TH: { creators: [25_000_000, 2_500_000], tollans: [70_000_000, 7_000_000] },
};

export function classOf(member: Person) {
  const kind = member.leader?.profile.partnerStatus ? 'tollans' : 'creators';
  const sales = teamRevenue(member, midnight(28));
  const place = CLASSES[member.world.country][kind].findIndex((least) => sales >= least);
  return place < 0 ? 3 : place + 1;
}

/** A member as the leader sees them: what they and their own members have brought. */
export function asMember(member: Person, { ledger, profile }: Person, period: Period): LowerUserInfo {
  const broughtBy = (isMeant: (entry: Entry) => boolean) => figuresOf(ledger.entries.filter(isMeant), period);
  const own = broughtBy(({ origin }) => origin.member === member);
  const lower = broughtBy(({ origin }) => origin.leader === member);
  return {
    ...profileOf(member),
    ...(profile.bossStatus && { distributionPct: member.profile.currentPct }),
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

/** A member's member as the highest leader sees them. Each list has the sales in a field of its own. */
export function asMembersMember(person: Person, { ledger }: Person, sales: SalesField): LowerUserInfo {
  const brought = figuresOf(
    ledger.entries.filter(({ origin }) => origin.member === person),
    periodOf(0),
  );
  return {
    ...profileOf(person),
    gmvEstToUpper: 0,
    gmvEstToUpperUpper: 0,
    [sales]: brought.lowerLowerGmvEst,
    partnerSalesCoinEstToUpperUpper: brought.partnerSalesCoinEst,
    partnerSalesCoinActualToUpperUpper: brought.partnerSalesCoinActual,
    partnerTaskCoinEstToUpperUpper: brought.partnerTaskCoinEst,
    partnerTaskCoinActualToUpperUpper: brought.partnerTaskCoinActual,
  };
}

/** Whose work it is: a member's, that of the member's own members, or both. */
export type Whose = 'own' | 'lower' | 'all';

/** What the leader's ledger has from these sources by a member. */
function entriesBy(member: Person, { ledger }: Person, whose: Whose, ...sources: number[]) {
  return ledger.income(...sources).filter(({ origin }) => {
    const isOwn = origin.member === member;
    return (whose !== 'lower' && isOwn) || (whose !== 'own' && origin.leader === member && !isOwn);
  });
}

const SALES = [Income.teamSales, Income.partnerSales];
const CAMPAIGNS = [Income.teamCampaign, Income.partnerCampaign];

/** The products that a member has sold. */
export const salesOf = (member: Person, leader: Person, whose: Whose, period: Period) =>
  productsOf(entriesBy(member, leader, whose, ...SALES), period);

/** What a member has sold, and what the leader gets by that and by their campaigns: estimated, and completed. */
export function contributionOf(member: Person, leader: Person, whose: Whose, period: Period) {
  const { paid, settled } = moneyOf(entriesBy(member, leader, whose, ...SALES, ...CAMPAIGNS), period);
  const { revenue, pieces } = soldBy(paid.filter(({ source }) => SALES.includes(source)));
  return { revenue, pieces, estimated: total(paid), completed: total(settled) };
}

type SoldProduct = ReturnType<typeof productsOf>[0];

export const asProductRow = ({ goods, revenue, pieces }: SoldProduct): MemberSalesRow => ({
  goodsId: goods.id,
  productImage: goods.productImage,
  productName: goods.productName,
  salePrice: goods.saleMinPrice,
  salesAmountSearch: revenue,
  salesCountSearch: pieces,
});

/** The same by brand: the last part of a product's name. */
export const asBrandRows = (products: SoldProduct[]): MemberSalesRow[] =>
  [...groupBy(products, ({ goods }) => goods.productName.split(' · ').at(-1))].map(([brandName, sold]) => ({
    brandName,
    salesAmountSearch: sum(sold.map(({ revenue }) => revenue)),
    salesCountSearch: sum(sold.map(({ pieces }) => pieces)),
  }));
