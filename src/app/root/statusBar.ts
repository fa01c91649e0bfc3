import { StatusBar } from 'react-native';
import { navigationRef } from '@/app/navigation/NavigationService';
import { themeIsBlack } from '@/app/session/role';

/** Pages with a dark head: the clock and the battery above it are white. */
const darkPages = new Set<string | undefined>([
  'community',
  'aiTools',
  'income',
  'GoodDetail',
  'ProductPage',
  'CompaignPage',
  'MyTaskListPage',
  'IncomeGuide',
  'IntroducTollanPage',
  'TeamLimitPage',
  'RewardActivePage',
  'SelectActivityPage',
  'SmartPalletPage',
  'OrderStatisticPage',
  'MyAwardTeamPage',
]);

/** Colours the phone's status bar for the page that is shown. */
export function colourStatusBar() {
  const page = navigationRef.getCurrentRoute()?.name;
  const isDark = darkPages.has(page) || (page === 'my' && themeIsBlack());
  StatusBar.setBarStyle(isDark ? 'light-content' : 'dark-content');
}
