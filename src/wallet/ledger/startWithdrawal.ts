/*
 * Decides whether a withdrawal can begin, and opens its form. The checks run in turn: an earlier
 * withdrawal has to be settled, the balance has to reach the country's minimum, and the server has
 * to agree. A balance that is too low or a refusal by the server ends in a message instead of the
 * form.
 */
import { countrySetting } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { codeOf } from '@/app/requests/codeOf';
import { whenSettled } from '@/app/requests/submit';
import { UserModel } from '@/app/session/UserModel';
import { amountText, getPriceUnit, sumOf, toServerAmount } from '@/app/tools/money';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Toast } from '@/ui/overlays/Toast';
import { ONCE_A_DAY, WalletApi } from '../WalletApi';

/** All withdrawals of a user together: none begins before the one on its way has its outcome. */
export const WITHDRAWAL = 'withdraw';

/** Opens the form for a withdrawal, or says why there can't be one now. */
export const startWithdrawal = (page: Page) =>
  askFirst(page, whenSettled(WITHDRAWAL), () => {
    // The minimum is converted to the server's amounts before it is compared, and a balance equal
    // to it is enough. This check stands before the server's, so a balance that is too low costs
    // no request.
    const smallest = countrySetting('minWithdrawal');
    if (sumOf(UserModel.userInfo.unlockCoin) < toServerAmount(smallest)) return showLowBalance(smallest);
    return askFirst(page, codeOf(WalletApi.checkWithdrawal()), (code) => {
      if (code === 0) NavigationService.navigate('WithdrawalPage');
      else if (code === ONCE_A_DAY) showOnceADay();
      else Toast.info(I18n.t('myIncome.withdrawFail'));
    });
  });

/**
 * Takes the minimum as the setting gives it, not the converted amount.
 */
const showLowBalance = (smallest: number) =>
  showAlert({
    img: require('@/res/my/unwithdraw.png'),
    title: I18n.t('myIncome.withdrawAlertTitle'),
    text: I18n.t('myIncome.withdrawAlertText', { name: getPriceUnit() + amountText(smallest, true) }),
    buttons: [{ title: I18n.t('myIncome.withdrawAlertBtnTitle'), onPress: () => NavigationService.navigate('home') }],
  });

/**
 * The button has no `onPress` of its own, whereas the one of `showLowBalance` leads home.
 */
export const showOnceADay = () =>
  showAlert({
    title: I18n.t('myIncome.withdrawFailTitle'),
    text: I18n.t('myIncome.twentyWithdraw'),
    buttons: [{ title: I18n.t('myIncome.withdrawFailBtnTitle') }],
  });
