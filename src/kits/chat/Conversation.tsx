import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import type { ChatMessage } from '@/api/records';
import { RowList } from '@/components/lists/RowList';
import { endSpaceWith } from '@/components/page/floating';
import { invertedListKeys } from '@/platform/keys';

import type { CardProps } from './cards/CardFrame';
import { MessageBox } from './cards/MessageBox';
import { ProposeBox } from './cards/ProposeBox';
import { ScheduleBox } from './cards/ScheduleBox';
import { SoldMessage } from './cards/SoldMessage';
import { SystemMessage } from './cards/SystemMessage';
import { endsWithNotice, isAcceptance } from './negotiation';
import type { Chat } from './useChat';

export interface ConversationProps {
  chat: Chat;
  onReschedule: () => void;
  /** The buttons of a date's card that lead out of the chat. */
  scheduleLinks?: (message: ChatMessage) => ReactNode;
  /** The same for the notice of an accepted price. */
  noticeLinks?: ReactNode;
  /** How many buttons float over the foot of the conversation, above the bubble of the live chat. */
  floatingButtons?: number;
}

const undated: ChatMessage = { type: 'system', author: { id: '' }, id: 0, createdAt: 0 };

/** All that was said, as a list that begins at its foot with the newest: long talks open there at once. */
export function Conversation({ chat, floatingButtons = 0, ...handlers }: ConversationProps) {
  const { messages } = chat.talk;
  const list = useRef<FlatList<ChatMessage>>(null);
  // Not whenever it's read again: who has looked up something older stays there.
  useEffect(() => list.current?.scrollToOffset({ offset: 0 }), [messages.length]);

  const indexOf = (row: number) => messages.length - 1 - row;
  return (
    <RowList
      ref={list}
      inverted
      {...invertedListKeys}
      data={[...messages].reverse()}
      keyExtractor={(_, row) => String(indexOf(row))}
      renderItem={({ item, index }) => (
        <Card message={item} index={indexOf(index)} chat={chat} {...handlers} />
      )}
      ListHeaderComponent={
        endsWithNotice(chat.talk) ? (
          <SystemMessage message={undated} chat={chat} links={handlers.noticeLinks} />
        ) : null
      }
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingTop: endSpaceWith(floatingButtons) }]}
    />
  );
}

type AnyCardProps = CardProps & Pick<ConversationProps, 'onReschedule' | 'scheduleLinks' | 'noticeLinks'>;

function Card({ onReschedule, scheduleLinks, noticeLinks, ...card }: AnyCardProps) {
  const { message } = card;
  switch (message.type) {
    case 'propose':
      return (
        <View>
          <ProposeBox {...card} />
          {isAcceptance(message) && <SystemMessage {...card} links={noticeLinks} />}
        </View>
      );
    case 'schedule':
      return <ScheduleBox {...card} onReschedule={onReschedule} links={scheduleLinks?.(message)} />;
    case 'system':
      return <SystemMessage {...card} links={noticeLinks} />;
    case 'sold':
      return <SoldMessage {...card} />;
    default:
      return <MessageBox {...card} />;
  }
}

const styles = StyleSheet.create({
  // The list is drawn upside down: a short talk stands at the top, and the space at its end is this padding.
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingBottom: 8 },
});
