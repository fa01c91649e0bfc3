/*
 * Keeps the icon, the text keys and the type number of both kinds, and finds the kind of a saved
 * account.
 */
import type { WithdrawAccount } from '../records';

/** What a withdrawal can go to. `type` is the servers' number for it. */
export const accountKinds = {
  bank: {
    type: 1,
    icon: require('@/res/my/withdraw/bank.png'),
    name: 'myIncome.transferBank',
    pageTitle: 'myIncome.configureBankAccount',
    bankName: 'myIncome.bankName',
    chooseBank: 'myIncome.selectBank',
    number: 'myIncome.bankAccountNumber',
    sampleNumber: '1234567890',
  },
  wallet: {
    type: 2,
    icon: require('@/res/my/withdraw/wallet.png'),
    name: 'myIncome.eWallet',
    pageTitle: 'myIncome.configureEWallet',
    bankName: 'myIncome.eWalletName',
    chooseBank: 'myIncome.selectEWallet',
    number: 'myIncome.phoneNumber',
    sampleNumber: '000000000000',
  },
} as const;

export type AccountKind = (typeof accountKinds)[keyof typeof accountKinds];

/**
 * Returns the very object from `accountKinds`, so callers can compare with `===`. Every type other
 * than 1 counts as a wallet.
 */
export const kindOf = ({ type }: WithdrawAccount) => (type === 1 ? accountKinds.bank : accountKinds.wallet);
