import { createDrawerNavigator } from '@react-navigation/drawer';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { lazy, Suspense, useRef } from 'react';

import { navigationRef } from '@/shell/navigation';
import type { RouteName } from '@/shell/routeParams';
import { useStoreDispatch } from '@/store';
import { toggleBottomTabs, toggleResumeSheet } from '@/store/ui';
import { Colors } from '@/theme';

import { MainTab } from './MainTab';
import { routes } from './routes';
import { screenLayout } from './TabStack';

const Drawer = createDrawerNavigator();

/** Not needed before the first screen shows. */
const CustomDrawer = lazy(async () => ({ default: (await import('../drawer/CustomDrawer')).CustomDrawer }));

/** Screens that the side drawer opens full screen, in place of the tabs. */
const drawerScreens: RouteName[] = [
  'Bids',
  'BuyingScreen',
  'History',
  'ScheduleScreen',
  'Selling',
  'Webview',
];

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.white } };

/**
 * The browser's Back is the app's back, but addresses stay out of it: links are read in one place only.
 */
const linking = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: () => '/',
};

/** Where the resume-purchase card may show. */
const showResumeOrNot = (name?: string) => !name || ['Browse', 'Sell', 'MyVehicles', 'Menu'].includes(name);

export function AppNavigator() {
  const dispatch = useStoreDispatch();
  const shownKey = useRef<string>(undefined);

  const onStateChange = () => {
    const shown = navigationRef.getCurrentRoute();
    dispatch(toggleResumeSheet(showResumeOrNot(shown?.name)));
    // The screen that has hidden the tab bar is left.
    if (shown?.key !== shownKey.current) dispatch(toggleBottomTabs(false));
    shownKey.current = shown?.key;
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      linking={linking}
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
      onReady={() => dispatch(toggleResumeSheet(true))}
      onStateChange={onStateChange}
    >
      <StatusBar style="dark" />
      <Drawer.Navigator
        id="LeftDrawer"
        screenOptions={{ headerShown: false }}
        screenLayout={screenLayout}
        drawerContent={(props) => (
          <Suspense fallback={null}>
            <CustomDrawer {...props} />
          </Suspense>
        )}
      >
        <Drawer.Screen name="Browse" component={MainTab} />
        {drawerScreens.map((name) => (
          <Drawer.Screen key={name} name={name} component={routes[name].component} initialParams={{}} />
        ))}
      </Drawer.Navigator>
    </NavigationContainer>
  );
}
