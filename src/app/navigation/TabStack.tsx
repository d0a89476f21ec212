import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Suspense, type ReactElement } from 'react';

import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { LoadingMark } from '@/components/states/LoadingMark';
import type { RouteName } from '@/shell/routeParams';
import { useStore } from '@/store';

import { routes, type Condition } from './routes';

const Stack = createNativeStackNavigator();

/** The first screens of the tabs. Every other screen can be opened in every tab. */
const firstScreens: RouteName[] = [
  'Home',
  'Sell',
  'Browse',
  'Services',
  'MyVehicles',
  'MyServices',
  'Menu',
  'Login',
];
/** These two stand in for the menu tab's first screen; the other stacks have "Login" too, to ask for sign-in. */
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

/** Keeps a screen's fault and its loading to itself. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary>
    <Suspense fallback={<LoadingMark />}>{children}</Suspense>
  </ErrorBoundary>
);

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
          options={routes[name].options}
          initialParams={{}}
        />
      ))}
    </Stack.Navigator>
  );
}
