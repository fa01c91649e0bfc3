import { NavigationService } from '@/app/navigation/NavigationService';

/** Ends the road of a withdrawal. Nothing of it stays below the ledger, not even where that was not open. */
export function backToLedger() {
  const isOpen = NavigationService.openPages().some(({ name }) => name === 'LedgerPage');
  if (isOpen) NavigationService.returnTo('LedgerPage');
  else NavigationService.replace('LedgerPage');
}
