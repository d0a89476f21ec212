import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { RouteName } from '@/shell/routeParams';
import { useStore } from '@/store';

import { routes, type Condition } from './routes';
import { firstScreens, screenLayout } from './ScreenFrame';

const Stack = createNativeStackNavigator();

/** "Login" stands in for the menu tab's first screen; the other stacks have it too, to ask for sign-in. */
const detailScreens = (Object.keys(routes) as RouteName[]).filter(
  (name) => name === 'Login' || !firstScreens.includes(name),
);

function useExistingConditions(): Record<Condition, boolean> {
  const role = useStore((state) => state.user.user?.role);
  return {
    always: true,
    signedIn: role !== undefined,
    signedOut: role === undefined,
    service: role === 'service',
    notService: role !== undefined && role !== 'service',
  };
}

export function TabStack({ first }: { first: RouteName }) {
  const exists = useExistingConditions();
  const names = [first, ...detailScreens.filter((name) => name !== first && exists[routes[name].exists])];
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={screenLayout}>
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
