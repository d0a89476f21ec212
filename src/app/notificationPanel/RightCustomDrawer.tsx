import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Overlay } from '@/components/overlays/Overlay';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { later } from '@/components/states/later';
import { nativeDriver } from '@/platform/nativeDriver';
import { store, useStore, useStoreDispatch } from '@/store';
import { getNotificationRequest } from '@/store/notification';
import { toggleRightDrawer } from '@/store/ui';
import { Colors } from '@/theme';

import { styles } from './RightCustomDrawer.styles';

const NotificationList = later(() => import('./NotificationList').then((m) => m.NotificationList));

/** The notification drawer: a panel from the right that lies over every screen. */
export function RightCustomDrawer({ children }: { children: ReactNode }) {
  const open = useStore((state) => state.ui.rightDrawerOpen);
  const user = useStore((state) => state.user.user);
  const dispatch = useStoreDispatch();
  const close = () => dispatch(toggleRightDrawer());

  useEffect(() => {
    if (user) store.dispatch(getNotificationRequest(store.getState().notification.from));
  }, [user]);

  return (
    <>
      {children}
      <Overlay aria-label="Notifications" visible={open} onRequestClose={close}>
        <Panel onClose={close} />
      </Overlay>
    </>
  );
}

function Panel({ onClose }: { onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  const [slide] = useState(() => new Animated.Value(300));
  useEffect(() => {
    Animated.timing(slide, { toValue: 0, duration: 300, useNativeDriver: nativeDriver }).start();
  }, [slide]);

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
