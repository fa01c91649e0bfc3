import { PlainPage } from '@/app/navigation/PlainPage';
import type { AnyParams, RouteMap } from '@/app/navigation/Routes';

export type WalletRoutes = {
  MyIncomePage: undefined;
  EarnProductListPage: { settlementId?: string } | undefined;
  WithDrawProgressPage: AnyParams;
  SkuSettledListPage: { settlementId?: string; productId?: string } | undefined;
  RewardDetailPage: { data?: object } | undefined;
  TeamRewardDetailPage: { data?: object; showTollan?: boolean } | undefined;
  TaskRewardDetailPage: { data?: object; showTollan?: boolean } | undefined;
  FrozenPage: undefined;
  WithDrawPage: AnyParams;
  SelectBankPage: { data?: object } | undefined;
  AddBankCardPage: { data?: object; isAddCard: boolean; withdrawAccountId?: number } | undefined;
  AddWalletPage: { data?: object; isAddCard: boolean; withdrawAccountId?: number } | undefined;
  SuccessWithdrawPage: AnyParams;
  BankListPage: { updateBankInfo?: (bank: never) => void } | undefined;
};

export const walletRoutes: RouteMap<keyof WalletRoutes> = {
  MyIncomePage: () => PlainPage,
  EarnProductListPage: () => PlainPage,
  WithDrawProgressPage: () => PlainPage,
  SkuSettledListPage: () => PlainPage,
  RewardDetailPage: () => PlainPage,
  TeamRewardDetailPage: () => PlainPage,
  TaskRewardDetailPage: () => PlainPage,
  FrozenPage: () => PlainPage,
  WithDrawPage: () => PlainPage,
  SelectBankPage: () => PlainPage,
  AddBankCardPage: () => PlainPage,
  AddWalletPage: () => PlainPage,
  SuccessWithdrawPage: () => PlainPage,
  BankListPage: () => PlainPage,
};
