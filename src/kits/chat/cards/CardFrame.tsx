import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { Text, View } from 'react-native';

import type { ChatMessage } from '@/api/records';
import { Colors } from '@/theme';
import { initials } from '@/utils/names';
import { formatAMPM } from '@/utils/schedule';

import type { Chat } from '../useChat';
import { styles } from './cards.styles';
import { isOwn, senderOf } from './people';

export interface CardProps {
  message: ChatMessage;
  /** Its place in the talk, counted from the oldest message. */
  index: number;
  chat: Chat;
}

interface CardFrameProps extends Omit<CardProps, 'index'> {
  /** Speaks for nobody, whoever caused it. */
  fromSystem?: boolean;
  /** Who says it, where the card itself doesn't. */
  sender?: string;
  title?: string;
  icon?: ComponentProps<typeof Ionicons>['name'];
  /** Of title and icon. */
  color?: string;
  children: ReactNode;
}

/** A message stands on its sender's side: the user's own at the right. */
export function CardFrame(props: CardFrameProps) {
  const { message, chat, fromSystem = false, sender = '', title, icon, children } = props;
  const { color = Colors.labelColor } = props;
  const own = !fromSystem && isOwn(message, chat);
  const letters = fromSystem ? 'VT' : own ? 'ME' : initials(senderOf(message, chat));
  return (
    <View style={[styles.row, own && styles.ownRow]}>
      <View style={[styles.badge, own && styles.ownBadge, fromSystem && styles.systemBadge]}>
        <Text style={styles.letters}>{letters}</Text>
      </View>
      <View style={[styles.bubble, own && styles.ownBubble, title !== undefined && styles.card]}>
        {sender !== '' && <Text style={styles.sender}>{sender}</Text>}
        {title !== undefined && (
          <View style={styles.heading}>
            {icon && <Ionicons name={icon} size={20} color={color} />}
            <Text role="heading" style={[styles.title, { color }]}>
              {title}
            </Text>
          </View>
        )}
        {children}
        {message.createdAt > 0 && <Text style={styles.time}>{formatAMPM(message.createdAt)}</Text>}
      </View>
    </View>
  );
}
