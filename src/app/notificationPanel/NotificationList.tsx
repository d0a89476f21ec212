import { useState } from 'react';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RowList } from '@/components/lists/RowList';
import { Loaded } from '@/components/states/Loaded';
import { useStore, useStoreDispatch } from '@/store';
import {
  getNotificationRequest,
  markAllNotificationRequest,
  markSingleNotificationRequest,
} from '@/store/notification';
import { Colors } from '@/theme';

import { readNotifications } from './readNotifications';
import { RenderCards } from './RenderCards';
import { styles } from './RightCustomDrawer.styles';

export function NotificationList({ onClose }: { onClose: () => void }) {
  const { list, loading, loadingMore, failed, from, unreadCounts } = useStore((state) => state.notification);
  const renewing = loading && !loadingMore;
  const data = renewing && list.length === 0 ? undefined : list;
  const dispatch = useStoreDispatch();
  const { bottom } = useSafeAreaInsets();
  /** The entries whose mark-as-read request runs. */
  const [marking, setMarking] = useState<string[]>([]);

  const markRead = (id: string) => {
    if (marking.includes(id)) return;
    setMarking((ids) => [...ids, id]);
    const ended = () => setMarking((ids) => ids.filter((other) => other !== id));
    dispatch(markSingleNotificationRequest(id, ended));
  };

  return (
    <Loaded query={{ data, isError: failed, refetch: readNotifications }} empty="No Notifications">
      {(entries) => (
        <>
          <MarkAll
            loading={renewing}
            disabled={loading || unreadCounts === 0}
            onPress={() => dispatch(markAllNotificationRequest())}
          />
          <RowList
            data={entries}
            keyExtractor={(item) => item._id}
            renderItem={({ item }) => (
              <RenderCards
                item={item}
                marking={marking.includes(item._source.id)}
                markRead={markRead}
                onClose={onClose}
              />
            )}
            contentContainerStyle={[styles.list, { paddingBottom: bottom + 12 }]}
            ListFooterComponent={
              // The list asks for a further page whenever its length has changed: not by a spinner, but once it's renewed.
              <View style={[styles.foot, renewing && styles.renewing]}>
                {loadingMore && <ActivityIndicator color={Colors.labelColor} />}
              </View>
            }
            onEndReached={() => !renewing && dispatch(getNotificationRequest(from))}
            onEndReachedThreshold={0.2}
          />
        </>
      )}
    </Loaded>
  );
}

interface MarkAllProps {
  loading: boolean;
  disabled: boolean;
  onPress: () => void;
}

function MarkAll({ loading, disabled, onPress }: MarkAllProps) {
  const text = 'Mark all as read';
  return (
    <Pressable role="button" aria-label={text} disabled={disabled} style={styles.markAll} onPress={onPress}>
      {loading ? (
        <ActivityIndicator size="small" color={Colors.labelColor} />
      ) : (
        <Text style={[styles.link, disabled && styles.linkDisabled]}>{text}</Text>
      )}
    </Pressable>
  );
}
