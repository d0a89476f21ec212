import type { NavigationState, PartialState } from '@react-navigation/native';

import { navigationRef } from '@/shell/navigation';

type State = NavigationState | PartialState<NavigationState>;

/** The drawer's route, the tab, and the tab's screens from the bottom up: "Browse: Home: Home > Car". */
export function whereabouts() {
  const names: string[] = [];
  let state: State | undefined = navigationRef.getRootState();
  while (state) {
    const routes: State['routes'] = state.routes;
    const shown: State['routes'][number] = routes[state.index ?? routes.length - 1]!;
    names.push(state.type === 'stack' ? routes.map(({ name }) => name).join(' > ') : shown.name);
    state = shown.state;
  }
  return names.join(': ');
}
