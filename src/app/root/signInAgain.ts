import { AppState } from 'react-native';
import { NavigationService } from '@/app/navigation/NavigationService';
import { LoginHelper } from '@/app/session/LoginHelper';

/**
 * Whoever was doing something when the server ended their session can sign in at once, and do it then. One sign-in is enough,
 * be it below what they read there.
 */
export function signInAgain({ wasActing }: { wasActing: boolean }) {
  if (wasActing && !LoginHelper.isAsking() && AppState.currentState === 'active')
    NavigationService.navigate('TiktokLoginPage');
}
