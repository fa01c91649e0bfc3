/*
 * A tab navigator of its own look on top of React Navigation's `TabRouter`. The router holds the
 * routes and the index; this component lays the pages over each other and puts the bar below. A
 * press dispatches an action, the router answers with a new state, and the next render starts the
 * page if it is new and hides the former one.
 */
import {
  CommonActions,
  createNavigatorFactory,
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ComponentType, type ReactNode, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { leavePage } from '@/app/navigation/leavePage';
import type { TabEvents, TabName } from '@/app/navigation/Routes';
import { PageGuard } from '@/app/root/PageGuard';
import { outOfSight } from '@/platform/outOfSight';

type State = TabNavigationState<ParamListBase>;

/** Draws the bar below the pages. */
export type TabsBar = ComponentType<{ names: TabName[]; current: TabName; onPress: (name: TabName) => void }>;

type Props = { children: ReactNode; bar: TabsBar };

/** Pages over each other, of which one is shown. A page starts when it is first shown, and then stays. */
function Navigator({ children, bar: Bar }: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    State,
    object,
    Record<string, never>,
    object,
    TabEvents
  >(TabRouter, { children });
  const insets = useSafeAreaInsets();
  // The bar already stands at the foot, so pages inside must not leave room there again: a bottom
  // of 34 becomes 0. The memo keeps the object the same until the insets change, which spares its
  // readers a render on each switch.
  const insetsAboveBar = useMemo(() => ({ ...insets, bottom: 0 }), [insets]);
  const started = useRef(new Set<string>()).current;
  const current = state.routes[state.index] as State['routes'][number];
  // Has to come before the filter below, or a page shown for the first time would be missing from
  // this render. After 'home' and then 'income' the set holds two keys, and the other tabs aren't
  // mounted. Adding a key again changes nothing.
  started.add(current.key);

  // The event goes out before the switch, also for the tab that is already shown, and its target
  // limits it to the pressed tab's listeners. The target of the action keeps it within this
  // navigator.
  const press = (name: TabName) => {
    leavePage();
    navigation.emit({ type: 'tabPress', target: state.routes.find((route) => route.name === name)?.key });
    navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
  };

  // `render` supplies the context that the navigator's contents need, so everything has to stay
  // inside it.
  return render(
    <View style={styles.screen}>
      <View style={styles.screen}>
        <SafeAreaInsetsContext value={insetsAboveBar}>
          {state.routes
            .filter(({ key }) => started.has(key))
            .map(({ key }) => (
              <View
                key={key}
                style={[StyleSheet.absoluteFill, key !== current.key && outOfSight]}
                collapsable={false}
                aria-hidden={key !== current.key}
              >
                <PageGuard>{descriptors[key]?.render()}</PageGuard>
              </View>
            ))}
        </SafeAreaInsetsContext>
      </View>
      <Bar names={state.routeNames as TabName[]} current={current.name as TabName} onPress={press} />
    </View>,
  );
}

export const Tabs: {
  Navigator: ComponentType<Props>;
  Screen: ComponentType<{ name: string; getComponent: () => ComponentType }>;
} = createNavigatorFactory(Navigator)();

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
