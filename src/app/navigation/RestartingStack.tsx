import { useDrawerStatus } from '@react-navigation/drawer';
import { usePreventRemoveContext, useRoute, type NavigationState } from '@react-navigation/native';
import { createContext, use, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { inertWhile } from '@/platform/inert';
import type { RouteName } from '@/shell/routeParams';

import { TabStack } from './TabStack';

const ChosenRoute = createContext<string | undefined>(undefined);

/**
 * The `layout` of a navigator that holds restarting stacks: tells them which one is chosen. Their own hooks don't do:
 * `useNavigationState` misses a choice that code outside the screens has made, and `useIsFocused` takes a tab beneath
 * another page for one that was left.
 */
export const chosenRouteLayout = ({ state, children }: { state: NavigationState; children: ReactNode }) => (
  <ChosenRoute value={state.routes[state.index]?.key}>{children}</ChosenRoute>
);

/** The `screenLayout` of the same navigators: a browser's focus stays out of what isn't on view. */
export const onViewLayout = ({ children }: { children: ReactNode }) => <OnView>{children}</OnView>;

function OnView({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const covered = useDrawerStatus() === 'open';
  const chosen = use(ChosenRoute) === key;
  return (
    <View ref={inertWhile(covered || !chosen)} style={styles.screen}>
      {children}
    </View>
  );
}

/** Starts anew each time: it holds its screens only while it is the chosen one, or something in it isn't saved. */
export function RestartingStack({ first }: { first: RouteName }) {
  const { key } = useRoute();
  const { preventedRoutes } = usePreventRemoveContext();
  return use(ChosenRoute) === key || key in preventedRoutes ? <TabStack first={first} /> : null;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
