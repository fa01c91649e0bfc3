/*
 * Shows a sheet whose only button closes it, signs the user out and then goes home.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { LoginHelper } from '@/app/session/LoginHelper';
import { CloseOverlay } from '@/ui/overlays/OverlayHost';
import { Sheet } from '@/ui/overlays/Sheet';
import { SignOutButton } from './SignOutButton';

/** Asks once more before the user is signed out. */
export function SignOutSheet() {
  const close = useContext(CloseOverlay);
  // The result of `close` decides: unless it is truthy, the press doesn't sign out.
  const button = <SignOutButton title={I18n.t('my.exit')} onPress={() => close() && signOut()} style={styles.button} />;
  return <Sheet title={I18n.t('my.confirmOut')} foot={button} />;
}

async function signOut() {
  // Home waits for this; if it fails, the page stays where it is.
  await LoginHelper.signOut();
  NavigationService.backHome();
}

const styles = StyleSheet.create({
  button: { borderWidth: 1, borderRadius: 4, borderColor: '#D9D9D9' },
});
