import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { BonusPage } from './details/BonusPage';
import { CampaignBonusPage } from './details/CampaignBonusPage';
import { SettledOrdersPage } from './details/SettledOrdersPage';
import { SettledProductsPage } from './details/SettledProductsPage';
import { TeamBonusPage } from './details/TeamBonusPage';
import { FrozenPage } from './ledger/FrozenPage';
import { LedgerPage } from './ledger/LedgerPage';
import type { IncomeRecord } from './records';

export type WalletRoutes = {
  MyIncomePage: undefined;
  /** A settlement is a record's `transactionId`. */
  EarnProductListPage: { settlementId: number };
  WithDrawProgressPage: AnyParams;
  SkuSettledListPage: { settlementId: number; productId: number };
  RewardDetailPage: { data: IncomeRecord };
  /** `showTollan`: the user's members are Tollans. */
  TeamRewardDetailPage: { data: IncomeRecord; showTollan?: boolean };
  TaskRewardDetailPage: { data: IncomeRecord; showTollan?: boolean };
  FrozenPage: undefined;
  WithDrawPage: AnyParams;
  SelectBankPage: { data?: object } | undefined;
  AddBankCardPage: { data?: object; isAddCard: boolean; withdrawAccountId?: number } | undefined;
  AddWalletPage: { data?: object; isAddCard: boolean; withdrawAccountId?: number } | undefined;
  SuccessWithdrawPage: AnyParams;
  BankListPage: { updateBankInfo?: (bank: never) => void } | undefined;
};

export const walletRoutes: RouteMap<keyof WalletRoutes> = {
  MyIncomePage: forUser(() => LedgerPage),
  EarnProductListPage: forUser(() => SettledProductsPage),
  WithDrawProgressPage: () => PlainPage,
  SkuSettledListPage: forUser(() => SettledOrdersPage),
  RewardDetailPage: forUser(() => BonusPage),
  TeamRewardDetailPage: forUser(() => TeamBonusPage),
  TaskRewardDetailPage: forUser(() => CampaignBonusPage),
  FrozenPage: forUser(() => FrozenPage),
  WithDrawPage: () => PlainPage,
  SelectBankPage: () => PlainPage,
  AddBankCardPage: () => PlainPage,
  AddWalletPage: () => PlainPage,
  SuccessWithdrawPage: () => PlainPage,
  BankListPage: () => PlainPage,
};
