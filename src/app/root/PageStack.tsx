/*
 * Builds the native stack from the route table, without the routes that are tabs. Each screen is
 * wrapped in a root for its own overlays, with the back key and a guard around its content.
 */
import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { leavePage } from '@/app/navigation/leavePage';
import { isTab } from '@/app/navigation/NavigationService';
import { stackOptions } from '@/platform/stackOptions';
import { OverlayRoot } from '@/ui/overlays/OverlayHost';
import { PageBackKey } from './PageBackKey';
import { PageGuard } from './PageGuard';
import { routes } from './routes';
import type { FirstPage } from './startApp';

const Stack = createNativeStackNavigator<ParamListBase>();

/**
 * Worked out once, when the module loads, so the screens stay the same between renders.
 */
const pages = Object.entries(routes).filter(([name]) => !isTab(name));

/** All pages but those within the tab bar, each on top of the one that opened it. */
export function PageStack({ firstPage }: { firstPage: FirstPage }) {
  // The platform's options come last and can replace the animation, while a screen's own options
  // win over both. A page that is removed while out of focus doesn't call leavePage. The back key
  // stands beside the guard, so it doesn't depend on the page's content.
  return (
    <Stack.Navigator
      initialRouteName={firstPage}
      screenOptions={({ navigation }) => ({
        headerShown: false,
        animation: 'slide_from_right',
        ...stackOptions(navigation),
      })}
      screenListeners={({ navigation }) => ({ beforeRemove: () => navigation.isFocused() && leavePage() })}
      screenLayout={({ children }) => (
        <OverlayRoot>
          <PageBackKey />
          <PageGuard>{children}</PageGuard>
        </OverlayRoot>
      )}
    >
      {pages.map(([name, getComponent]) => (
        <Stack.Screen
          key={name}
          name={name}
          options={name === 'TiktokLoginPage' ? { animation: 'slide_from_bottom' } : undefined}
          getComponent={getComponent as () => ComponentType}
        />
      ))}
    </Stack.Navigator>
  );
}
