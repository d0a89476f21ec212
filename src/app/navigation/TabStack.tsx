import type { NavigationAction, Router, StackNavigationState, ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { firstScreens } from '@/shell/firstScreens';
import type { RouteName } from '@/shell/routeParams';
import { useStore } from '@/store';

import { routes, type Condition } from './routes';
import { screenLayout } from './ScreenFrame';

const Stack = createNativeStackNavigator();

/** "Login" stands in for the menu tab's first screen; the other stacks have it too, to ask for sign-in. */
const detailScreens = (Object.keys(routes) as RouteName[]).filter(
  (name) => name === 'Login' || !firstScreens.includes(name),
);

function useExistingConditions(): Record<Condition, boolean> {
  const role = useStore((state) => state.user.user?.role);
  const ended = useStore((state) => state.user.ended);
  return {
    always: true,
    signedIn: role !== undefined,
    signedOut: role === undefined || ended,
    service: role === 'service',
    notService: role !== undefined && role !== 'service',
  };
}

/** Signing in takes "Login" from beneath the other screens of the menu's tab: "Menu" comes in its place. */
const keepFirstScreen = <Action extends NavigationAction>(
  router: Router<StackNavigationState<ParamListBase>, Action>,
): Partial<typeof router> => ({
  getStateForRouteNamesChange(state, change) {
    const next = router.getStateForRouteNamesChange(state, change);
    const name = change.routeNames[0]!;
    if (next.routes[0]?.name === name) return next;
    const first = {
      key: `${name} beneath ${next.routes[0]?.key}`,
      name,
      params: change.routeParamList[name],
    };
    return { ...next, routes: [first, ...next.routes], index: next.index + 1 };
  },
});

export function TabStack({ first }: { first: RouteName }) {
  const exists = useExistingConditions();
  const names = [first, ...detailScreens.filter((name) => name !== first && exists[routes[name].exists])];
  return (
    <Stack.Navigator
      // Left unset, newer iPhones take a drag that begins anywhere on the page for the way back.
      screenOptions={{ headerShown: false, fullScreenGestureEnabled: false }}
      screenLayout={screenLayout}
      UNSTABLE_router={keepFirstScreen}
    >
      {names.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={routes[name].component}
          getId={routes[name].getId}
          options={routes[name].options}
          initialParams={{}}
        />
      ))}
    </Stack.Navigator>
  );
}
