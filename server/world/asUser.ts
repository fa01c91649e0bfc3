/*
 * Turns a person of the world into the flat record that the application reads, computing the sums
 * from the ledger on each call so that they follow every booking.
 */
import type { UserInfo } from '@/app/session/UserInfo';
import { IncomeRecordType as Income } from '@/wallet/records';
import { sum } from './Ledger';
import type { Person } from './Person';

/** The record that the application knows of its user. */
export function asUser({ id, profile, ledger, team, leader }: Person): UserInfo {
  // These parts are added up to estimatedCoin below, so an income type belongs in exactly one of
  // them: listed twice it would count twice, left out it would be missing from the sum.
  const parts = {
    salesCoinEstimated: ledger.estimated(Income.sales),
    taskCoinEstimated: ledger.estimated(Income.campaign, Income.prepaidCampaign),
    teamCoinEstimated: ledger.estimated(Income.teamSales),
    teamTaskCoinEstimated: ledger.estimated(Income.teamCampaign),
    partnerSalesCoinEstimated: ledger.estimated(Income.partnerSales),
    partnerTaskCoinEstimated: ledger.estimated(Income.partnerCampaign),
    lowerCoinEstimated: ledger.estimated(Income.invitation),
  };
  // The profile is spread first, so a computed field wins over one of the same name.
  return {
    ...profile,
    ...parts,
    userId: id,
    lowerCount: team.members.length,
    upperUserId: leader?.id ?? 0,
    bossLowerStatus: !!leader?.profile.bossStatus,
    salesCount: ledger.orders.filter(({ pieces }) => pieces).length,
    score: ledger.balance('points'),
    gold: ledger.balance('coins'),
    unlockCoin: ledger.balance('money'),
    estimatedCoin: sum(Object.values(parts)),
    taskCoinActual: ledger.settled(Income.campaign, Income.prepaidCampaign),
    lowerCoinActual: ledger.settled(Income.invitation),
  };
}
