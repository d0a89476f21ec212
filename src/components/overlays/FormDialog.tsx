import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';

import { ButtonPair } from '../buttons/ButtonPair';
import { UIButton } from '../buttons/UIButton';
import { UIOutlineButton } from '../buttons/UIOutlineButton';
import { Overlay } from './Overlay';
import { styles } from './dialog.styles';

interface FormDialogProps {
  title: string;
  /** What the button that sends the form says. */
  action: string;
  cancel?: string;
  busy?: boolean;
  onSubmit: () => void;
  onCancel: () => void;
  children: ReactNode;
}

/** A form over the dimmed screen. It can be left while its request runs. */
export const FormDialog = ({
  title,
  action,
  cancel = 'Cancel',
  busy,
  onSubmit,
  onCancel,
  children,
}: FormDialogProps) => (
  <Overlay aria-label={title} animationType="fade" onRequestClose={onCancel}>
    <View style={styles.backdrop}>
      <ScrollView
        style={styles.card}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {children}
        <ButtonPair>
          <UIOutlineButton text={cancel} size="large" onPress={onCancel} />
          <UIButton text={action} type="secondary" size="large" loading={busy} onPress={onSubmit} />
        </ButtonPair>
      </ScrollView>
    </View>
  </Overlay>
);
