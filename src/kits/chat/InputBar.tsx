import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { errorText } from '@/api/errors';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { CardButton } from '@/components/buttons/CardButton';
import { UIButton } from '@/components/buttons/UIButton';
import { UITextInput } from '@/components/fields/UITextInput';
import { useFootBar } from '@/components/page/floating';
import { fileSize } from '@/platform/files';
import { pickFromLibrary, type PickedFile } from '@/platform/mediaPicker';
import { Colors, Fonts } from '@/theme';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { priceStep, scheduleStep } from './negotiation';
import type { RequestForm } from './RequestSheet';
import type { Chat } from './useChat';

interface InputBarProps {
  chat: Chat;
  openForm: (form: RequestForm) => void;
}

/** Where the user writes, below what can be proposed now. */
export function InputBar({ chat, openForm }: InputBarProps) {
  const { style, onLayout } = useFootBar(10);
  const { talk, userType, settings } = chat;
  const schedule = scheduleStep(talk, userType);
  const price = priceStep(talk);
  return (
    <View style={[styles.bar, style]} onLayout={onLayout}>
      <ButtonPair style={styles.buttons}>
        <UIButton
          text={schedule.state ?? settings.words.request}
          type={talk.isDateConfirmed ? 'primary' : 'outline'}
          kind={talk.isDateConfirmed ? 'success' : undefined}
          size="small"
          done={talk.isDateConfirmed}
          disabled={!schedule.open}
          buttonStyle={styles.button}
          onPress={() => {
            openForm('schedule');
            chat.log('open the date form');
          }}
        />
        {settings.sellerProposes && userType === 'Seller' && (
          <UIButton
            text={price.state ?? 'Make Offer'}
            size="small"
            disabled={!price.open}
            onPress={() => openForm('price')}
          />
        )}
      </ButtonPair>
      <MessageField chat={chat} />
    </View>
  );
}

const LARGEST_PICTURE = 10_000_000;

async function pickPicture() {
  const [picture] = await pickFromLibrary({ crop: true });
  if (!picture) return undefined;
  const size = picture.size ?? (await fileSize(picture.uri)) ?? 0;
  if (size <= LARGEST_PICTURE) return picture;
  errorToast('File size should be less than 10MB');
}

function MessageField({ chat }: { chat: Chat }) {
  const [text, setText] = useState('');
  const [picture, setPicture] = useState<PickedFile>();
  const pick = useAction(
    async () => {
      const chosen = await pickPicture();
      if (!chosen) return;
      setPicture(chosen);
      chat.log('pick a picture');
    },
    (error) => console.warn(error),
  );

  const send = useAction(
    () =>
      chat.send(text, picture, () => {
        // What was typed meanwhile stays.
        setText((typed) => (typed.startsWith(text) ? typed.slice(text.length) : typed));
        setPicture((chosen) => (chosen === picture ? undefined : chosen));
      }),
    (error) => errorToast(errorText(error, 'message')),
  );
  const onSend = () => (text || picture ? send.run() : errorToast('Text Required'));

  return (
    <View style={styles.row}>
      <UITextInput
        placeholder="Type message here..."
        value={text}
        onChangeText={setText}
        handleSubmit={onSend}
        blurOnSubmit={false} // browsers don't know its newer name
        inputWrapStyle={styles.field}
        containerStyle={styles.fieldBox}
      />
      {!picture && (
        <CardButton label="Attach a picture" onPress={() => pick.run()}>
          <Ionicons name="attach" size={24} color={Colors.labelColor} />
        </CardButton>
      )}
      <CardButton label="Send" busy={send.busy} onPress={onSend}>
        <Ionicons name="send" size={22} color={Colors.labelColor} />
      </CardButton>
      {picture && (
        <>
          <Text style={styles.file}>File</Text>
          <CardButton label="Remove the picture" onPress={() => !send.busy && setPicture(undefined)}>
            <Ionicons name="close" size={22} color={Colors.labelColor} />
          </CardButton>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: 10,
    paddingTop: 10,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  buttons: { gap: 10 },
  /** "Request Test Drive" takes one line on half of the smallest phone. */
  button: { paddingHorizontal: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  field: { flex: 1, minWidth: 0 },
  fieldBox: { marginHorizontal: 0, marginVertical: 0 },
  file: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.labelColor },
});
