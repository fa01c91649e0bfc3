import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { I18n } from '@/app/I18n';
import { Toast } from '@/ui/overlays/Toast';

/**
 * Rows that can't be renewed stay, and what the list says of it stands far below. So whoever looks at them learns it at
 * once, and nobody on another page.
 */
export function OutdatedNote() {
  const page = useContext(NavigationContext); // a sheet has none
  useEffect(() => {
    if (page?.isFocused() !== false) Toast.info(I18n.t('component.loadFailed'));
  }, []);
  return null;
}
