import { BuildConfig } from '@/app/BuildConfig';
import { NavigationService } from './NavigationService';
import type { Routes } from './Routes';

const developerPages = ['DebugPage', 'LoginTest', 'TestPage'];

/** The steps of a withdrawal open from one another only. Whoever has a link to them begins with the wallet. */
const withdrawalSteps = ['SelectBankPage', 'AddBankCardPage', 'AddWalletPage', 'BankListPage', 'SuccessWithdrawPage'];

/** Opens the page that a link, a message or a web page asks for. A name that no page has does nothing. */
export function openByName(name: unknown, params?: object) {
  if (typeof name !== 'string' || name === 'GuidePage') return;
  if (developerPages.includes(name) && !BuildConfig.showDebugPanel) return;
  if (withdrawalSteps.includes(name)) return NavigationService.navigate('MyIncomePage');
  NavigationService.navigate(name as keyof Routes, params as never);
}
