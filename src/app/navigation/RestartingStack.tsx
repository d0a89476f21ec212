import { useRoute, type NavigationState } from '@react-navigation/native';
import { createContext, use, type ReactNode } from 'react';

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

/** Starts anew each time: it holds its screens only while it is the chosen one. */
export function RestartingStack({ first }: { first: RouteName }) {
  const { key } = useRoute();
  return use(ChosenRoute) === key ? <TabStack first={first} /> : null;
}
