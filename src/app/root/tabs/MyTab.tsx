/*
 * Gathers the main pages from the features and gives the navigator one screen for each name in
 * `mainPages()`, in that order. Both components are observers and draw again when observable state
 * that they read changes. A press on the bar passes the sign-in check before it reaches the
 * navigator.
 */
import { observer } from 'mobx-react';
import type { ComponentType } from 'react';
import { accountRoutes } from '@/account/routes';
import { aiToolsRoutes } from '@/aitools/routes';
import { mainPages } from '@/app/navigation/mainPages';
import { NavigationService, needsLogin } from '@/app/navigation/NavigationService';
import type { RouteMap, TabName } from '@/app/navigation/Routes';
import { themeIsBlack } from '@/app/session/role';
import { communityRoutes } from '@/community/routes';
import { homeRoutes } from '@/home/routes';
import { incomeRoutes } from '@/income/routes';
import { TabBar } from './TabBar';
import { Tabs, type TabsBar } from './Tabs';

/**
 * The features' maps may bring more than the tabs; only names from `mainPages()` are looked up.
 * For a name that occurs twice, the later map wins.
 */
const pages: RouteMap<TabName> = {
  ...homeRoutes,
  ...communityRoutes,
  ...aiToolsRoutes,
  ...incomeRoutes,
  ...accountRoutes,
};

/** The main pages, and the bar that leads to them. */
export const MyTab = observer(() => (
  <Tabs.Navigator bar={Bar}>
    {mainPages().map((name) => (
      <Tabs.Screen key={name} name={name} getComponent={pages[name] as () => ComponentType} />
    ))}
  </Tabs.Navigator>
));

/**
 * A tab that needs a sign-in first goes through `NavigationService`, past the navigator's own
 * `onPress`.
 */
const Bar: TabsBar = observer(({ names, current, onPress }) => (
  <TabBar
    names={names}
    current={current}
    isDark={current === 'aiTools' || (current === 'my' && themeIsBlack())}
    onPress={(name) => (needsLogin(name) ? NavigationService.navigate(name) : onPress(name))}
  />
));
