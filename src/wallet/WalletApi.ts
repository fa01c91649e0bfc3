import { HttpHelper, type RequestOptions } from '@/app/http/HttpHelper';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import type {
  BankEntry,
  Id,
  IncomeRecord,
  MemberShare,
  NewWithdrawAccount,
  ProductSettlement,
  SalesSettlement,
  SettledFriend,
  SettledInviter,
  SettledOrder,
  SettledProduct,
  SettlementPage,
  TeamSettlement,
  WithdrawAccount,
  WithdrawInfo,
} from './records';

/** Refusals: there was a withdrawal within the last 24 hours, or the balance doesn't cover the amount. */
export const ONCE_A_DAY = 620;
export const TOO_MUCH = 621;

/** A settlement is the `transactionId` of the ledger record that it stands behind. */
type OfSettlement = PageQuery & { settlementId: Id };

export const WalletApi = {
  /** `type`: 0 all records, 1 income, 2 withdrawals. */
  listRecords: (query: PageQuery & { type: number }) =>
    HttpHelper.get<PageResult<IncomeRecord>>('/api/coin/coin_list', query),

  // What stands behind a record of the ledger
  listSettledProducts: (query: OfSettlement) =>
    HttpHelper.get<SettlementPage<SettledProduct, SalesSettlement>>('/api/settlement/sales/product_list', query),
  listSettledOrders: (query: OfSettlement & { productId: Id }) =>
    HttpHelper.get<SettlementPage<SettledOrder, ProductSettlement>>('/api/settlement/sales/sku_list', query),
  listMemberShares: (query: OfSettlement) =>
    HttpHelper.get<SettlementPage<MemberShare, TeamSettlement>>('/api/settlement/team/list', query),
  /** What the members' members have brought. */
  listPartnerShares: (query: OfSettlement) =>
    HttpHelper.get<SettlementPage<MemberShare, TeamSettlement>>('/api/settlement/partner/list', query),
  listSettledFriends: (query: OfSettlement) =>
    HttpHelper.get<SettlementPage<SettledFriend, TeamSettlement>>('/api/settlement/register/lower_list', query),
  /** For pages to come. Who has invited them. */
  listSettledInviters: (query: OfSettlement) =>
    HttpHelper.get<SettlementPage<SettledInviter, TeamSettlement>>('/api/settlement/register/upper_list', query),

  // The account that withdrawals go to. `type`: 1 banks, 2 e-wallets
  listBanks: (query: PageQuery & { type: 1 | 2; name?: string }, options?: RequestOptions) =>
    HttpHelper.get<PageResult<BankEntry>>('/api/coin/bank/list', query, options),
  listAccounts: (options?: RequestOptions) =>
    HttpHelper.get<{ list?: WithdrawAccount[] } | null>('/api/coin/account/list', {}, options),
  saveAccount: (body: NewWithdrawAccount) => HttpHelper.post('/api/coin/account/save', body, { showError: true }),
  updateAccount: (body: NewWithdrawAccount & { withdrawAccountId: number }) =>
    HttpHelper.post('/api/coin/account/update', body, { showError: true }),

  /** Whether a withdrawal may be made now. */
  checkWithdrawal: () => HttpHelper.get('/api/coin/withdraw_check'),
  withdraw: (body: { coinCount: number; withdrawAccountId: number }) => HttpHelper.post('/api/coin/withdraw', body),
  getWithdrawal: (query: { withdrawApplyId: Id }) =>
    HttpHelper.get<WithdrawInfo | null>('/api/coin/withdraw_info', query),
};
