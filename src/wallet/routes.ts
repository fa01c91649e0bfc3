import type { RouteMap } from '@/app/navigation/Routes';
import { forUser } from '@/app/session/forUser';
import { AccountPage } from './account/AccountPage';
import { BankListPage } from './account/BankListPage';
import { ChooseKindPage } from './account/ChooseKindPage';
import { BonusPage } from './details/BonusPage';
import { CampaignBonusPage } from './details/CampaignBonusPage';
import { SettledOrdersPage } from './details/SettledOrdersPage';
import { SettledProductsPage } from './details/SettledProductsPage';
import { TeamBonusPage } from './details/TeamBonusPage';
import { FrozenPage } from './ledger/FrozenPage';
import { LedgerPage } from './ledger/LedgerPage';
import type { BankEntry, Id, IncomeRecord, WithdrawAccount } from './records';
import { ProgressPage } from './withdrawal/ProgressPage';
import { SentPage } from './withdrawal/SentPage';
import { WithdrawalPage } from './withdrawal/WithdrawalPage';

export type WalletRoutes = {
  MyIncomePage: undefined;
  /** A settlement is a record's `transactionId`. */
  EarnProductListPage: { settlementId: Id };
  /** A withdrawal is a record's `transactionId`, too. */
  WithDrawProgressPage: { id: Id };
  SkuSettledListPage: { settlementId: Id; productId: Id };
  RewardDetailPage: { data: IncomeRecord };
  /** `showTollan`: the user's members are Tollans. */
  TeamRewardDetailPage: { data: IncomeRecord; showTollan?: boolean };
  TaskRewardDetailPage: { data: IncomeRecord; showTollan?: boolean };
  FrozenPage: undefined;
  WithDrawPage: undefined;
  /** `data`: the account that the user has already. */
  SelectBankPage: { data: WithdrawAccount } | undefined;
  AddBankCardPage: { data: WithdrawAccount } | undefined;
  AddWalletPage: { data: WithdrawAccount } | undefined;
  SuccessWithdrawPage: undefined;
  BankListPage: { updateBankInfo: (bank: BankEntry) => void };
};

export const walletRoutes: RouteMap<keyof WalletRoutes> = {
  MyIncomePage: forUser(() => LedgerPage),
  EarnProductListPage: forUser(() => SettledProductsPage),
  WithDrawProgressPage: forUser(() => ProgressPage),
  SkuSettledListPage: forUser(() => SettledOrdersPage),
  RewardDetailPage: forUser(() => BonusPage),
  TeamRewardDetailPage: forUser(() => TeamBonusPage),
  TaskRewardDetailPage: forUser(() => CampaignBonusPage),
  FrozenPage: forUser(() => FrozenPage),
  WithDrawPage: forUser(() => WithdrawalPage),
  SelectBankPage: forUser(() => ChooseKindPage),
  AddBankCardPage: forUser(() => AccountPage),
  AddWalletPage: forUser(() => AccountPage),
  SuccessWithdrawPage: forUser(() => SentPage),
  BankListPage: forUser(() => BankListPage),
};
