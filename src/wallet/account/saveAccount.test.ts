/*
 * Checks that a bank's id is found only by a full name that occurs once.
 */
import { NOT_SENT } from '@/app/http/RequestFailure';
import { WalletApi } from '../WalletApi';
import { findBankId } from './saveAccount';

test.each([
  ['Merapi', 2],
  ['Kenari', undefined],
  ['Bahtera', undefined],
])(
  'the bank "%s" has the id %s: one that is gone, or isn’t the only one of its name, must be chosen anew',
  async (name, id) => {
    const names = ['Bahtera', 'Merapi', 'Merapi Syariah', 'Bahtera'];
    // Ids count from 1, so 'Merapi' has 2. 'Merapi Syariah' must not match it, and 'Bahtera'
    // stands there twice.
    const list = names.map((name, index) => ({ id: index + 1, name, code: '', sort: 0 }));
    jest.spyOn(WalletApi, 'listBanks').mockResolvedValue({ list, totalPage: 1 });
    const finding = findBankId(1, name);
    if (id) expect(await finding).toBe(id);
    else await expect(finding).rejects.toMatchObject({ code: NOT_SENT });
  },
);
