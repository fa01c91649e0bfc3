import { AppState } from 'react-native';
import { NavigationService } from '@/app/navigation/NavigationService';

/** Whoever was doing something when the server ended their session can sign in at once, and do it then. */
export function signInAgain({ wasActing }: { wasActing: boolean }) {
  if (wasActing && AppState.currentState === 'active') NavigationService.navigate('TiktokLoginPage');
}
