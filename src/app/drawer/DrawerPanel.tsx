import { useDrawerStatus, type DrawerContentComponentProps } from '@react-navigation/drawer';
import { StyleSheet, View } from 'react-native';

import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { later } from '@/components/states/later';
import { useFocusInside } from '@/platform/focusInside';
import { inertWhile } from '@/platform/inert';
import { onKeys } from '@/platform/keys';
import { useBackAction } from '@/platform/useBackAction';
import { Colors } from '@/theme';

/** Not needed before the first screen shows. */
const CustomDrawer = later(() => import('./CustomDrawer').then((m) => m.CustomDrawer));

/** What the side drawer holds, out of everybody's way while it is closed. */
export function DrawerPanel(props: DrawerContentComponentProps) {
  const { navigation } = props;
  const closed = useDrawerStatus() === 'closed';
  const panel = useFocusInside(!closed);
  const close = () => navigation.closeDrawer();
  useBackAction(() => {
    close();
    return true;
  }, !closed);
  return (
    <View ref={inertWhile(closed)} aria-hidden={closed} style={styles.panel} {...onKeys({ Escape: close })}>
      <View ref={panel} tabIndex={-1} role="navigation" aria-label="Menu" style={styles.panel}>
        <ErrorBoundary retryOn={closed}>
          <CustomDrawer {...props} />
        </ErrorBoundary>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ panel: { flex: 1, backgroundColor: Colors.white } });
