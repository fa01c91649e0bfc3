import type { PageResult } from '@/app/requests/Pager';
import type { MoneyAmount } from '@/app/tools/money';

/** What moved the user's money, as the ledger numbers it. */
export const IncomeRecordType = {
  /** The user's own orders, those of the members, and those of the members' members. */
  sales: 1,
  teamSales: 2,
  partnerSales: 9,
  /** The same for campaigns. A part of the user's own bonus can be paid ahead. */
  campaign: 7,
  prepaidCampaign: 13,
  teamCampaign: 8,
  partnerCampaign: 10,
  /** A friend who came by the user's invitation has sold enough. */
  invitation: 4,
  platformBonus: 3,
  platformTopUp: 11,
  prize: 12,
  withdrawal: 5,
  /** Brings back the money of a withdrawal that was denied or has failed. */
  returnedWithdrawal: 6,
};

/** What the server knows something by. It goes back as it came: "TX20261224A7", or more digits than can be counted with. */
export type Id = number | string;

/** A movement of the user's money. */
export type IncomeRecord = {
  /** One of `IncomeRecordType`. */
  type: number;
  /** Below 0 for a withdrawal. */
  value: MoneyAmount;
  createTime: string;
  /** A settlement, a withdrawal, or somebody's part in a campaign. */
  transactionId: Id;
  /** The account that a platform bonus refers to. */
  upperUserName?: string;
  upperUserHead?: string;
  /** What a prize was for. */
  showContent?: string;
};

/** What a settlement consists of, with its sums. Only those of the first page are shown. */
export type SettlementPage<Row, Sums> = Sums & { page: PageResult<Row> };

/** Every settlement's head. */
type Settlement = { settlementId: Id; settlementTime: string };

export type SalesSettlement = Settlement & { cashback: MoneyAmount; skuCount: number };

/** The settled orders of one product. */
export type SettledProduct = {
  settlementId: Id;
  productId: Id;
  productImage: string;
  productName: string;
  /** In percent, with any number of decimals. */
  settlementRatePct: number | string;
  /** What the cashback is counted on. */
  cashbackBase: MoneyAmount;
  cashback: MoneyAmount;
  /** How many orders there were. */
  skuQuantity: number;
};

export type ProductSettlement = {
  cashback: MoneyAmount;
  settlementRatePct: number | string;
  skuCount: number;
};

export type SettledOrder = {
  orderId: string;
  sku: string;
  price: MoneyAmount;
  quantity: number;
  returnQuantity: number;
};

export type TeamSettlement = Settlement & { amount: MoneyAmount };

/** What the user earned by one member, or by a member's member. The latter's leader is named, too. */
export type MemberShare = {
  userName: string;
  userHead: string;
  amount: MoneyAmount;
  upperUserName?: string;
  upperUserHead?: string;
};

/** A friend by whose sales the user has earned an invitation bonus. */
export type SettledFriend = { lowerUserName: string; lowerUserHead: string };

/** Who has invited such a friend. */
export type SettledInviter = { upperUserName: string; upperUserHead: string };

/** A bank or an e-wallet that money can be sent to. */
export type BankEntry = {
  id: number;
  name: string;
  code: string;
  /** The address of its logo. */
  img?: string;
  /** Above 0 for the popular ones. */
  sort: number;
};

/** Where the user's withdrawals go. Everybody has one account at most. */
export type WithdrawAccount = {
  id: number;
  /** 1 a bank account, otherwise an e-wallet. */
  type: number;
  accountHolderName: string;
  /** Digits; for an e-wallet the phone number without the country's code. */
  accountNumber: string;
  bankName: string;
};

export type NewWithdrawAccount = Pick<WithdrawAccount, 'accountHolderName' | 'accountNumber'> & { bankId: number };

/** How far a withdrawal is. */
export type WithdrawInfo = {
  value: MoneyAmount;
  accountNumber: string;
  /** 0 under review, 1 passed, 2 denied for the reason in `remark`. */
  checkStatus: number;
  remark?: string;
  /** 0 not transferred yet, 1 transferred, 2 failed for the reason in `withdrawErrorRemark`. */
  withdrawStatus: number;
  withdrawErrorRemark?: string;
  createTime: string;
  updateTime: string;
};
