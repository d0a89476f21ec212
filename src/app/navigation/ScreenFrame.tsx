import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/page/Header';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { useTabBarLeadsOn } from '@/shell/firstScreens';
import { Colors } from '@/theme';

/** For what stands in place of a screen, which would have drawn its own way back. */
function PlainPage({ children }: PropsWithChildren) {
  const tabBarLeadsOn = useTabBarLeadsOn();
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
