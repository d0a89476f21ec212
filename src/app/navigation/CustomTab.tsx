import Ionicons from '@expo/vector-icons/Ionicons';
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { useFootBar, useKeyboardShown } from '@/components/page/floating';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { choiceKeys } from '@/platform/keys';
import { logEvent } from '@/shell/analytics';
import { useStore } from '@/store';
import { Colors, Fonts } from '@/theme';

import { ShowResume } from '../overlays/ShowResume';
import { getTabHiddenRoutes } from './routes';

type Icon = ComponentProps<typeof Ionicons>['name'];

interface TabButton {
  label: string;
  icon: Icon;
  filledIcon: Icon;
}

/** By tab route. The menu's tab keeps its route name while its button changes with the sign-in. */
const buttons: Record<string, TabButton> = {
  Home: { label: 'Home', icon: 'home-outline', filledIcon: 'home' },
  Sell: { label: 'Sell', icon: 'pricetag-outline', filledIcon: 'pricetag' },
  Browse: { label: 'Buy', icon: 'car-outline', filledIcon: 'car' },
  Services: { label: 'Services', icon: 'settings-outline', filledIcon: 'settings' },
  MyVehiclesStack: { label: 'Dashboard', icon: 'grid-outline', filledIcon: 'grid' },
  MyServicesStack: { label: 'Dashboard', icon: 'grid-outline', filledIcon: 'grid' },
  'Sign In': { label: 'Sign In', icon: 'person-outline', filledIcon: 'person' },
};
const menuButton: TabButton = { label: 'Menu', icon: 'menu-outline', filledIcon: 'menu' };

export function CustomTab({ state, navigation }: BottomTabBarProps) {
  const raisedSheet = useStore(({ ui }) => ui.showBottomTabs);
  const keyboardShown = useKeyboardShown();

  const screen = getFocusedRouteNameFromRoute(state.routes[state.index]!) ?? '';
  if (keyboardShown || raisedSheet || !getTabHiddenRoutes(screen)) return null;
  return <Bar state={state} navigation={navigation} />;
}

function Bar({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  const signedIn = useStore(({ user }) => user.user !== null);
  const { style, onLayout } = useFootBar(6);
  return (
    <View onLayout={onLayout}>
      <ErrorBoundary instead={() => null}>
        <ShowResume />
      </ErrorBoundary>
      <View style={[styles.bar, style]} role="tablist">
        {state.routes.map(({ key, name }, index) => {
          const { label, icon, filledIcon } = name === 'Sign In' && signedIn ? menuButton : buttons[name]!;
          const selected = index === state.index;
          const open = () => {
            navigation.navigate(name);
            logEvent('bottom_tab_mobile_click', 'BOTTOM_TAB_NAVIGATION', { route: label });
          };
          return (
            <Pressable
              key={key}
              role="tab"
              aria-label={label}
              aria-selected={selected}
              style={styles.button}
              onPressIn={open}
              // A quick click in a browser and a screen reader's tap have no press that begins.
              onPress={selected ? undefined : open}
              {...choiceKeys(open)}
            >
              <Ionicons
                name={selected ? filledIcon : icon}
                size={22}
                color={selected ? Colors.primary_Color : Colors.grey}
              />
              <Text
                numberOfLines={1}
                maxFontSizeMultiplier={1.5}
                style={[styles.label, selected && styles.selectedLabel]}
              >
                {label}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: Colors.white,
    borderTopWidth: 1,
    borderTopColor: Colors.borderColor,
    paddingTop: 8,
  },
  // Long labels get more of the room than short ones: six in large text need all of it.
  button: { flexGrow: 1, flexShrink: 1, alignItems: 'center' },
  label: { ...Fonts.fontLight, fontSize: 9.5, color: Colors.grey, marginTop: 2 },
  selectedLabel: { ...Fonts.fontBold, color: Colors.primary_Color },
});
