/*
 * Shows a creator's ledger, keeps the one account that money can go to, and takes withdrawals. An
 * account has to be saved first, because a withdrawal must name its id. Whether a withdrawal is
 * allowed depends on the amount, the time of the last one and the balance in the ledger. The
 * withdrawal then joins those in the ledger, where its details can be asked for by id.
 */
import { type Context, Hono } from 'hono';
import { IncomeRecordType as Income, type NewWithdrawAccount, type WithdrawAccount } from '@/wallet/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { recordsOf } from '../world/settlements';
import { DAY } from '../world/time';
import type { World } from '../world/World';

/** What each tab of the ledger shows: all records, income, withdrawals. */
const isWithdrawal = (type: number) => type === Income.withdrawal || type === Income.returnedWithdrawal;
/**
 * The position is the type in the request: 0, 1 or 2. A returned withdrawal belongs to the
 * withdrawals, so it does not pass for income.
 */
const TABS = [() => true, (type: number) => !isWithdrawal(type), isWithdrawal];

/** The smallest withdrawal. */
const LEAST = { ID: 100_000, TH: 20_000 };

/** The ledger, and the way of its money to a bank or an e-wallet. */
export function wallet(world: World) {
  return new Hono<Api>()
    .get('/coin_list', (c) => {
      // A missing or unknown type matches no tab and gives an empty list instead of an error.
      const suits = TABS[Number(c.req.query('type'))] ?? (() => false);
      const records = recordsOf(signedIn(c).ledger);
      return answerPage(
        c,
        records.filter(({ type }) => suits(type)),
      );
    })
    .get('/bank/list', (c) => {
      const { type, name = '' } = c.req.query();
      // Part of a name is enough and case does not matter, so "mer" finds Merapi among the banks
      // of its type.
      const suits = (bank: (typeof world.banks)[0]) =>
        bank.type === Number(type) && bank.name.toLowerCase().includes(name.toLowerCase());
      return answerPage(c, world.banks.filter(suits));
    })
    .get('/account/list', (c) => {
      const { account } = signedIn(c);
      return answer(c, { list: account ? [account] : [] });
    })
    .post('/account/save', async (c) => {
      const person = signedIn(c);
      if (person.account) throw new Refusal(500, 'You have a withdrawal account already');
      // If the details are incomplete, readAccount throws before the assignment, and the person
      // stays without an account.
      person.account = await readAccount(c, world.newId());
      return answer(c);
    })
    .post('/account/update', async (c) => {
      const person = signedIn(c);
      const { withdrawAccountId } = await c.req.json();
      if (person.account?.id !== withdrawAccountId) throw new Refusal(500, 'This is not your account');
      // The body is read a second time here, which works because Hono keeps what it has read. The
      // id is passed on, so the account stays the same one under new details.
      person.account = await readAccount(c, withdrawAccountId);
      return answer(c);
    })
    .get('/withdraw_check', (c) => {
      // This is the rule that a withdrawal is held to as well, so it can be asked about before an
      // amount is entered.
      checkLastWithdrawal(c);
      return answer(c);
    })
    .post('/withdraw', async (c) => {
      const person = signedIn(c);
      const { coinCount, withdrawAccountId } = await c.req.json();
      const { account } = person;
      if (!account || account.id !== withdrawAccountId) throw new Refusal(500, 'This is not your account');
      // Text and fractions are refused along with small amounts. For ID, 100,000 passes and 99,999
      // does not.
      if (!Number.isInteger(coinCount) || coinCount < LEAST[world.country]) throw new Refusal(500, 'No such amount');
      // The time is checked before the balance, so a second attempt on the same day gets 620 even
      // if the money would not suffice either.
      checkLastWithdrawal(c);
      // The whole balance may be withdrawn, as only a larger amount is refused.
      if (coinCount > person.ledger.balance('money')) throw new Refusal(621, 'The balance is too low');
      person.withdraw(coinCount, account.accountNumber);
      return answer(c);
    })
    .get('/withdraw_info', (c) => {
      const id = Number(c.req.query('withdrawApplyId'));
      const withdrawal = signedIn(c).ledger.withdrawals.find((withdrawal) => withdrawal.id === id);
      if (!withdrawal) throw new Refusal(1001, 'There is no such withdrawal');
      return answer(c, withdrawal.info);
    });

  /** The bank's name and kind follow from its id. */
  async function readAccount(c: Context, id: number): Promise<WithdrawAccount> {
    const { accountHolderName, accountNumber, bankId } = await c.req.json<NewWithdrawAccount>();
    const bank = world.banks.find((bank) => bank.id === bankId);
    // The number is tested and kept as text, so leading zeros as in 0012345678 survive.
    if (!bank || !accountHolderName || !/^\d+$/.test(accountNumber))
      throw new Refusal(500, 'This account is incomplete');
    return { id, type: bank.type, accountHolderName, accountNumber, bankName: bank.name };
  }
}

/** There is one withdrawal in 24 hours. */
function checkLastWithdrawal(c: Context<Api>) {
  // Only the time counts and not the outcome, so a denied or returned withdrawal also holds back
  // the next one. After exactly 24 hours it no longer does.
  const isRecent = ({ time }: { time: number }) => time > Date.now() - DAY;
  if (signedIn(c).ledger.withdrawals.some(isRecent)) throw new Refusal(620, 'Only once in 24 hours');
}
