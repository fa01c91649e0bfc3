/*
 * Turns the type of a ledger record into a name and a page, and its value into text. `kindOf`
 * looks the type up in `kinds`; `RecordRow` shows the name and calls `open` with the whole record,
 * from which the opener takes what its page needs. A type without an entry in `kinds` leaves its
 * row without a name and without a page.
 */
import { NavigationService } from '@/app/navigation/NavigationService';
import { isTopRole } from '@/app/session/role';
import { moneyText, sumOf } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import { type IncomeRecord, IncomeRecordType as Type } from '../records';

/**
 * `open` gets the record at the press, so one opener can serve several kinds, as `openCampaign`
 * does for four.
 */
type Kind = { name: TextKey; open: (record: IncomeRecord) => void };

/**
 * Used without its object, so it must not depend on `this`.
 */
const { navigate } = NavigationService;

/**
 * For a sales record `transactionId` is the id of the settlement.
 */
const openSales = ({ transactionId }: IncomeRecord) => navigate('SettledProductsPage', { settlementId: transactionId });
/**
 * The page needs the record's type as well as its id, so the record goes along whole. The role is
 * asked at the press, not at loading.
 */
const openTeamBonus = (data: IncomeRecord) => navigate('TeamBonusPage', { data, showTollan: isTopRole() });
const openCampaign = (data: IncomeRecord) => navigate('CampaignBonusPage', { data, showTollan: isTopRole() });
const openBonus = (data: IncomeRecord) => navigate('BonusPage', { data });
const openWithdrawal = ({ transactionId }: IncomeRecord) => navigate('ProgressPage', { id: transactionId });

/** What each record of the ledger is called, and the page that explains it. */
const kinds: Record<number, Kind> = {
  [Type.sales]: { name: 'myIncome.orderBonus', open: openSales },
  [Type.teamSales]: { name: 'myIncome.teamOrderBonus', open: openTeamBonus },
  [Type.partnerSales]: { name: 'myIncome.wenloOrderBonus', open: openTeamBonus },
  [Type.campaign]: { name: 'myIncome.taskBonus', open: openCampaign },
  [Type.prepaidCampaign]: { name: 'myIncome.campaignReward', open: openCampaign },
  [Type.teamCampaign]: { name: 'myIncome.teamTaskBonus', open: openCampaign },
  [Type.partnerCampaign]: { name: 'myIncome.wenloTaskBonus', open: openCampaign },
  [Type.invitation]: { name: 'myIncome.inviteBonus', open: openBonus },
  [Type.platformBonus]: { name: 'myIncome.platformBonus', open: openBonus },
  [Type.platformTopUp]: { name: 'myIncome.reloadPlatform', open: openBonus },
  [Type.prize]: { name: 'myIncome.activityBonus', open: openBonus },
  [Type.withdrawal]: { name: 'myIncome.withdraw', open: openWithdrawal },
  [Type.returnedWithdrawal]: { name: 'myIncome.withdrawFail', open: openWithdrawal },
};

/** Nothing for a kind that a newer server may know. */
export const kindOf = ({ type }: IncomeRecord): Kind | undefined => kinds[type];

/** The sign of a withdrawal stands before the unit. */
export function amountOf({ type, value }: IncomeRecord) {
  // A withdrawal of -150000 becomes "-" and the text of 150000, "-Rp150.000". A returned 150000
  // isn't below 0 and gets no sign, and a prize of -500 is formatted as it is, "Rp-500".
  const isWithdrawal = type === Type.withdrawal || type === Type.returnedWithdrawal;
  // The value can be a string such as '-150000', so it is made a number before it is compared and
  // negated.
  const amount = sumOf(value);
  return isWithdrawal && amount < 0 ? `-${moneyText(-amount)}` : moneyText(amount);
}
