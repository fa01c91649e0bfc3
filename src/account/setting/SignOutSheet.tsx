import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { LoginHelper } from '@/app/session/LoginHelper';
import { RootTop } from '@/ui/overlays/RootTop';
import { Sheet } from '@/ui/overlays/Sheet';
import { SignOutButton } from './SignOutButton';

/** Asks once more before the user is signed out. */
export function SignOutSheet() {
  return (
    <Sheet title={I18n.t('my.confirmOut')}>
      <SignOutButton title={I18n.t('my.exit')} onPress={signOut} style={styles.button} />
    </Sheet>
  );
}

async function signOut() {
  RootTop.hide();
  await LoginHelper.signOut();
  NavigationService.backHome();
}

const styles = StyleSheet.create({
  button: { marginTop: 28, marginHorizontal: 16, borderWidth: 1, borderRadius: 4, borderColor: '#D9D9D9' },
});
