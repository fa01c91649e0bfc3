import { NavigationService } from '@/app/navigation/NavigationService';
import type { ReplaceablePage } from '@/app/navigation/Routes';

/** Gives the ladder in exchange for a page that has nothing to show, once the user could read why. */
export function leaveForLadder({ navigation, route }: ReplaceablePage, afterMills = 1000) {
  setTimeout(() => {
    if (!navigation.isFocused()) return;
    const isOpen = NavigationService.openPages().some(({ name }) => name === 'LadderPage');
    if (isOpen) NavigationService.returnTo('LadderPage');
    else NavigationService.replacePage(route, 'LadderPage');
  }, afterMills);
}
