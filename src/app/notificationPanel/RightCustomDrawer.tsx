import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Overlay } from '@/components/overlays/Overlay';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { later } from '@/components/states/later';
import { nativeDriver } from '@/platform/nativeDriver';
import { useStore, useStoreDispatch } from '@/store';
import { toggleRightDrawer } from '@/store/ui';
import { useReadAgain } from '@/store/useReadAgain';
import { Colors } from '@/theme';

import { useRouteChange } from '../navigation/useRouteChange';
import { readNotifications } from './readNotifications';
import { styles } from './RightCustomDrawer.styles';

const DOUBLE_TAP = 300;

const NotificationList = later(() => import('./NotificationList').then((m) => m.NotificationList));

/** The notification drawer: a panel from the right that lies over every screen. */
export function RightCustomDrawer({ children }: { children: ReactNode }) {
  const open = useStore((state) => state.ui.rightDrawerOpen);
  const user = useStore((state) => state.user.user);
  const dispatch = useStoreDispatch();
  const [closing, setClosing] = useState(false);
  const close = () => dispatch(toggleRightDrawer(false));
  useRouteChange(close);

  useEffect(readNotifications, [user]);
  useReadAgain(readNotifications);

  return (
    <>
      {children}
      <Overlay aria-label="Notifications" visible={open} onRequestClose={close}>
        <Panel
          onClose={() => {
            close();
            setClosing(true);
            setTimeout(() => setClosing(false), DOUBLE_TAP);
          }}
        />
      </Overlay>
      {/* The bell lies beneath the cross, where the second tap of a double tap would open the drawer again. */}
      {closing && <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </>
  );
}

function Panel({ onClose }: { onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  const [slide] = useState(() => new Animated.Value(300));
  useEffect(() => {
    Animated.timing(slide, { toValue: 0, duration: 300, useNativeDriver: nativeDriver }).start();
  }, [slide]);
  useEffect(readNotifications, []);

  return (
    <View style={styles.backdrop}>
      <Animated.View style={[styles.panel, { paddingTop: top, transform: [{ translateX: slide }] }]}>
        <View style={styles.header}>
          <Text style={styles.title} role="heading">
            Notifications
          </Text>
          <Pressable role="button" aria-label="Close notifications" hitSlop={10} onPress={onClose}>
            <Ionicons name="close" size={26} color={Colors.black} />
          </Pressable>
        </View>
        <ErrorBoundary>
          <NotificationList onClose={onClose} />
        </ErrorBoundary>
      </Animated.View>
    </View>
  );
}
