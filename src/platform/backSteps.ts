import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** How often Back can be pressed before it leaves the app: in each navigator as far as the user has come in it. */
export function backSteps(state: State | undefined): number {
  if (!state) return 0;
  const routes: State['routes'] = state.routes;
  const { index = routes.length - 1, history } = state;
  // Tabs and drawers remember an order of their own. An open drawer stands in it too, but closes by a back action.
  const visited = history
    ? routes.filter(({ key }) => history.some((entry) => (entry as { key?: string }).key === key))
    : routes.slice(0, index + 1);
  return visited.reduce((sum, { state: inner }) => sum + backSteps(inner), visited.length - 1);
}
