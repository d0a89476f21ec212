import { useNavigationState, useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/page/Header';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import type { RouteName } from '@/shell/routeParams';
import { Colors } from '@/theme';

/** The first screens of the tabs: the tab bar leads away from them. Every other screen can be opened in every tab. */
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

/** For what stands in place of a screen, which would have drawn its own way back. */
function PlainPage({ children }: PropsWithChildren) {
  const { key, name } = useRoute();
  // Not `canGoBack()`: when a tab opens with two screens at once, it isn't true yet.
  const lowest = useNavigationState(({ routes }) => routes[0]?.key === key);
  const tabBarLeadsOn = lowest && (firstScreens as string[]).includes(name);
  return (
    <View style={styles.page}>
      {!tabBarLeadsOn && <Header />}
      {children}
    </View>
  );
}

/** Keeps a screen's fault to itself, and the way back in place. */
export const screenLayout = ({ children }: PropsWithChildren) => (
  <ErrorBoundary instead={(notice) => <PlainPage>{notice}</PlainPage>}>{children}</ErrorBoundary>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.lightBackground } });
