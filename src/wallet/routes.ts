/*
 * Lists the pages of the wallet twice: as a type that gives the parameters of each page, and as a
 * table that gives the page itself, wrapped in `forUser`. The table's type takes its keys from
 * `WalletRoutes`, so a new page belongs in both. Each page is handed over inside a function, so
 * its import is read when that function is called.
 */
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

/**
 * `undefined` marks a page without parameters: its name alone opens it, as in
 * `navigate('SentPage')`. `ChooseKindPage` can be opened either way.
 */
export type WalletRoutes = {
  LedgerPage: undefined;
  /** A settlement is a record's `transactionId`. */
  SettledProductsPage: { settlementId: Id };
  /** A withdrawal is a record's `transactionId`, too. */
  ProgressPage: { id: Id };
  SettledOrdersPage: { settlementId: Id; productId: Id };
  BonusPage: { data: IncomeRecord };
  /** `showTollan`: the user's members are Tollans. */
  TeamBonusPage: { data: IncomeRecord; showTollan?: boolean };
  CampaignBonusPage: { data: IncomeRecord; showTollan?: boolean };
  FrozenPage: undefined;
  WithdrawalPage: undefined;
  /** `data`: the account that the user has already. */
  ChooseKindPage: { data: WithdrawAccount } | undefined;
  AccountPage: { kind: 'bank' | 'wallet'; data?: WithdrawAccount };
  SentPage: undefined;
  /**
   * A function travels as a parameter here. It can't be written down as JSON, so this route can't
   * be rebuilt from saved text.
   */
  BankListPage: { updateBankInfo: (bank: BankEntry) => void };
};

export const walletRoutes: RouteMap<keyof WalletRoutes> = {
  LedgerPage: forUser(() => LedgerPage),
  SettledProductsPage: forUser(() => SettledProductsPage),
  ProgressPage: forUser(() => ProgressPage),
  SettledOrdersPage: forUser(() => SettledOrdersPage),
  BonusPage: forUser(() => BonusPage),
  TeamBonusPage: forUser(() => TeamBonusPage),
  CampaignBonusPage: forUser(() => CampaignBonusPage),
  FrozenPage: forUser(() => FrozenPage),
  WithdrawalPage: forUser(() => WithdrawalPage),
  ChooseKindPage: forUser(() => ChooseKindPage),
  AccountPage: forUser(() => AccountPage),
  SentPage: forUser(() => SentPage),
  BankListPage: forUser(() => BankListPage),
};
