import { AppState } from 'react-native';
import { NavigationService } from '@/app/navigation/NavigationService';

/**
 * Whoever was doing something when the server ended their session can sign in at once, and do it then. One sign-in is enough,
 * be it below what they read there.
 */
export function signInAgain({ wasActing }: { wasActing: boolean }) {
  const isAskedAlready = NavigationService.openPages().some(({ name }) => name === 'TiktokLoginPage');
  if (wasActing && !isAskedAlready && AppState.currentState === 'active') NavigationService.navigate('TiktokLoginPage');
}
