import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator, Animated, FlatList, Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { inertWhile } from '@/platform/inert';
import { useBackAction } from '@/platform/useBackAction';
import { store, useStore, useStoreDispatch } from '@/store';
import { getNotificationRequest, markAllNotificationRequest } from '@/store/notification';
import { toggleRightDrawer } from '@/store/ui';
import { Colors } from '@/theme';

import { RenderCards } from './RenderCards';
import { styles } from './RightCustomDrawer.styles';

/** The notification drawer: a panel from the right that lies over every screen. */
export function RightCustomDrawer({ children }: { children: ReactNode }) {
  const open = useStore((state) => state.ui.rightDrawerOpen);
  const user = useStore((state) => state.user.user);

  useEffect(() => {
    if (user) store.dispatch(getNotificationRequest(store.getState().notification.from));
  }, [user]);

  return (
    <View style={styles.screen}>
      <View ref={inertWhile(open)} aria-hidden={open} style={styles.screen}>
        {children}
      </View>
      {open && <Panel />}
    </View>
  );
}

function Panel() {
  const { list, loading, loadingMore, from, unreadCounts } = useStore((state) => state.notification);
  const dispatch = useStoreDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const [markingId, setMarkingId] = useState('');
  const [slide] = useState(() => new Animated.Value(0));
  const close = () => dispatch(toggleRightDrawer());
  useBackAction(() => {
    close();
    return true;
  });

  useEffect(() => {
    Animated.timing(slide, { toValue: 1, duration: 300, useNativeDriver: true }).start();
  }, [slide]);

  const translateX = slide.interpolate({ inputRange: [0, 1], outputRange: [300, 0] });

  return (
    <View style={styles.backdrop}>
      <Animated.View
        style={[styles.panel, { paddingTop: top, transform: [{ translateX }] }]}
        role="dialog"
        aria-label="Notifications"
      >
        <RenderHeader onClose={close} />
        {list.length > 0 && (
          <TextLeftToRight
            left=""
            right="Mark all as read"
            loading={loading && !loadingMore}
            disabled={loading || unreadCounts === 0}
            onPress={() => dispatch(markAllNotificationRequest())}
          />
        )}
        <FlatList
          data={list}
          keyExtractor={(item) => item._id}
          renderItem={({ item }) => (
            <RenderCards item={item} loadingID={markingId} setLoadingID={setMarkingId} onClose={close} />
          )}
          contentContainerStyle={[styles.list, { paddingBottom: bottom + 12 }]}
          ListEmptyComponent={<Text style={styles.empty}>No Notifications</Text>}
          ListFooterComponent={
            // Always as high: the list asks for a further page whenever its length has changed.
            <View style={styles.foot}>{loadingMore && <ActivityIndicator color={Colors.labelColor} />}</View>
          }
          onEndReached={() => list.length > 0 && dispatch(getNotificationRequest(from))}
          onEndReachedThreshold={0.2}
        />
      </Animated.View>
    </View>
  );
}

function RenderHeader({ onClose }: { onClose: () => void }) {
  return (
    <View style={styles.header}>
      <Text style={styles.title} role="heading">
        Notifications
      </Text>
      <Pressable role="button" aria-label="Close notifications" hitSlop={10} onPress={onClose}>
        <Ionicons name="close" size={26} color={Colors.black} />
      </Pressable>
    </View>
  );
}

interface TextLeftToRightProps {
  left: string;
  right: string;
  loading: boolean;
  disabled: boolean;
  onPress: () => void;
}

function TextLeftToRight({ left, right, loading, disabled, onPress }: TextLeftToRightProps) {
  return (
    <View style={styles.row}>
      <Text>{left}</Text>
      <Pressable role="button" aria-label={right} disabled={disabled} onPress={onPress}>
        {loading ? (
          <ActivityIndicator size="small" color={Colors.labelColor} />
        ) : (
          <Text style={[styles.link, disabled && styles.linkDisabled]}>{right}</Text>
        )}
      </Pressable>
    </View>
  );
}
