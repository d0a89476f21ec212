import { useNavigationState, useRoute } from '@react-navigation/native';

import type { RouteName } from './routeParams';

/** The first screens of the tabs. Every other screen can be opened in every tab. */
export const firstScreens: RouteName[] = [
  'Home',
  'Sell',
  'Browse',
  'Services',
  'MyVehicles',
  'MyServices',
  'Menu',
  'Login',
];

/** True where the tab bar leads away. Every other screen needs a way back of its own. */
export function useTabBarLeadsOn() {
  const { key, name } = useRoute();
  // Not `canGoBack()`: when a tab opens with two screens at once, it isn't true yet.
  const lowest = useNavigationState(({ routes }) => routes[0]?.key === key);
  return lowest && (firstScreens as string[]).includes(name);
}
