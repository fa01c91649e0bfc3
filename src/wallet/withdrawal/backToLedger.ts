import { NavigationService } from '@/app/navigation/NavigationService';

/** Ends the road of a withdrawal. Nothing of it stays below the ledger, not even where that was not open. */
export function backToLedger() {
  const isOpen = NavigationService.openPages().some(({ name }) => name === 'MyIncomePage');
  if (isOpen) NavigationService.returnTo('MyIncomePage');
  else NavigationService.replace('MyIncomePage');
}
