import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { useState } from 'react';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';

import type { NotificationItem } from '@/api/records';
import { Colors } from '@/theme';
import { serverTime } from '@/utils/clock';

import { openNotification } from './destinations';
import { styles } from './RightCustomDrawer.styles';

dayjs.extend(relativeTime);

interface Props {
  item: NotificationItem;
  /** Its mark-as-read request runs. */
  marking: boolean;
  markRead: (id: string) => void;
  onClose: () => void;
}

export function RenderCards({ item, marking, markRead, onClose }: Props) {
  const { id, title, subTitle, date, read, notificationData } = item._source;
  // The button's place stays taken once it has gone: the second tap of a double tap would open the entry.
  const [hadButton] = useState(!read);

  const open = () => {
    openNotification('drawer', notificationData);
    if (!read) markRead(id);
    onClose();
  };

  return (
    <View style={[styles.card, !read && styles.unread]}>
      <Pressable role="button" style={styles.contents} onPress={open}>
        <Text style={styles.cardTitle}>{title}</Text>
        <Text style={styles.cardText}>{subTitle}</Text>
        <Text style={styles.age}>{dayjs(date).from(serverTime())}</Text>
      </Pressable>
      {hadButton && (
        <View style={styles.markPlace}>
          {!read && (
            <Pressable
              role="button"
              aria-label={`Mark as Read: ${title}`}
              style={styles.markButton}
              onPress={() => markRead(id)}
            >
              {marking ? (
                <ActivityIndicator size="small" color={Colors.labelColor} />
              ) : (
                <Text style={styles.mark}>Mark as Read</Text>
              )}
            </Pressable>
          )}
        </View>
      )}
    </View>
  );
}
