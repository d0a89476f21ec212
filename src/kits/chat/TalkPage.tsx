import { useRef, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { Conversation, type ConversationProps } from './Conversation';
import { InputBar } from './InputBar';
import { RequestSheet, type RequestSheetHandle } from './RequestSheet';
import { useChat, type ChatOptions } from './useChat';

type TalkPageProps = ChatOptions &
  Pick<ConversationProps, 'scheduleLinks' | 'noticeLinks' | 'floatingButtons'> & {
    /** Stands over the conversation. */
    children?: ReactNode;
  };

/** The conversation and what the user can add to it: all of a chat below its header. */
export function TalkPage({ user, talk, thread, children, ...conversation }: TalkPageProps) {
  const chat = useChat({ user, talk, thread });
  const forms = useRef<RequestSheetHandle>(null);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <View style={styles.fill}>
        <Conversation chat={chat} onReschedule={() => forms.current?.open('reschedule')} {...conversation} />
        {children}
      </View>
      <InputBar chat={chat} openForm={(form) => forms.current?.open(form)} />
      <RequestSheet ref={forms} chat={chat} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
