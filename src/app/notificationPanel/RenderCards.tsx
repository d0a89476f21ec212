import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';

import type { NotificationItem } from '@/api/records';
import { useStoreDispatch } from '@/store';
import { markSingleNotificationRequest } from '@/store/notification';
import { Colors } from '@/theme';

import { openNotification } from './destinations';
import { styles } from './RightCustomDrawer.styles';

dayjs.extend(relativeTime);

interface Props {
  item: NotificationItem;
  /** The entry whose mark-as-read request runs. */
  loadingID: string;
  setLoadingID: (id: string) => void;
  onClose: () => void;
}

export function RenderCards({ item, loadingID, setLoadingID, onClose }: Props) {
  const dispatch = useStoreDispatch();
  const { id, title, subTitle, date, read, notificationData } = item._source;
  const marking = loadingID === item._id;

  const markRead = () => {
    if (marking) return;
    setLoadingID(item._id);
    dispatch(markSingleNotificationRequest(id, () => setLoadingID('')));
  };
  const open = () => {
    openNotification('drawer', notificationData);
    if (!read) markRead();
    onClose();
  };

  return (
    <Pressable role="button" aria-label={title} style={[styles.card, !read && styles.unread]} onPress={open}>
      <Text style={styles.cardTitle}>{title}</Text>
      <Text style={styles.cardText}>{subTitle}</Text>
      <View style={styles.cardFoot}>
        <Text style={styles.age}>{dayjs(date).fromNow()}</Text>
        {!read && (
          <Pressable role="button" aria-label={`Mark as Read: ${title}`} hitSlop={8} onPress={markRead}>
            {marking ? (
              <ActivityIndicator size="small" color={Colors.labelColor} />
            ) : (
              <Text style={styles.mark}>Mark as Read</Text>
            )}
          </Pressable>
        )}
      </View>
    </Pressable>
  );
}
