import { createDrawerNavigator } from '@react-navigation/drawer';
import { DefaultTheme, NavigationContainer, type Route } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useRef } from 'react';

import { followNavigator } from '@/platform/browserHistory';
import { showScreen } from '@/platform/screenFocus';
import { navigationRef } from '@/shell/navigation';
import type { RouteName } from '@/shell/routeParams';
import { useStoreDispatch } from '@/store';
import { toggleBottomTabs, toggleResumeSheet } from '@/store/ui';
import { Colors } from '@/theme';

import { DrawerPanel } from '../drawer/DrawerPanel';
import { MainTab } from './MainTab';
import { chosenRouteLayout, onViewLayout, RestartingStack } from './RestartingStack';

const Drawer = createDrawerNavigator();

/** Screens that the side drawer opens full screen, in place of the tabs. What they open lies on top of them. */
const drawerScreens: RouteName[] = [
  'Bids',
  'BuyingScreen',
  'History',
  'ScheduleScreen',
  'Selling',
  'Webview',
];
const drawerStacks = drawerScreens.map((name) => ({ name, Stack: () => <RestartingStack first={name} /> }));

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.white } };

/** Where the resume-purchase card may show. */
const showResumeOrNot = (name?: string) => !name || ['Browse', 'Sell', 'MyVehicles', 'Menu'].includes(name);

/** What browsers call the first screens of the tabs, as the tab bar does. The others have a heading that says it. */
const tabTitles: Partial<Record<string, string>> = {
  Home: 'Home',
  Sell: 'Sell',
  Browse: 'Buy',
  Services: 'Services',
  MyVehicles: 'Dashboard',
  MyServices: 'Dashboard',
  Menu: 'Menu',
};

export function AppNavigator() {
  const dispatch = useStoreDispatch();
  const shownKey = useRef<string>(undefined);

  const follow = (shown?: Route<string>) => {
    shownKey.current = shown?.key;
    showScreen(shown?.key, tabTitles[shown?.name ?? '']);
  };
  const onReady = () => {
    followNavigator(navigationRef);
    follow(navigationRef.getCurrentRoute());
    dispatch(toggleResumeSheet(true));
  };
  const onStateChange = () => {
    const shown = navigationRef.getCurrentRoute();
    // A tab that comes with the user is a change too, but leads nobody on.
    if (shown?.key === shownKey.current) return;
    follow(shown);
    dispatch(toggleResumeSheet(showResumeOrNot(shown?.name)));
    // The screen that has hidden the tab bar is left.
    dispatch(toggleBottomTabs(false));
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
      onReady={onReady}
      onStateChange={onStateChange}
    >
      <StatusBar style="dark" />
      <Drawer.Navigator
        id="LeftDrawer"
        // The edge that a drag would open the drawer from belongs to an iPhone's way back.
        screenOptions={{ headerShown: false, swipeEnabled: false }}
        layout={chosenRouteLayout}
        screenLayout={onViewLayout}
        drawerContent={(props) => <DrawerPanel {...props} />}
      >
        <Drawer.Screen name="Browse" component={MainTab} />
        {drawerStacks.map(({ name, Stack }) => (
          <Drawer.Screen key={name} name={name} component={Stack} />
        ))}
      </Drawer.Navigator>
    </NavigationContainer>
  );
}
