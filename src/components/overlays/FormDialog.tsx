import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ButtonPair } from '../buttons/ButtonPair';
import { CloseMark } from '../buttons/CloseMark';
import { UIButton } from '../buttons/UIButton';
import { UIOutlineButton } from '../buttons/UIOutlineButton';
import { Locked } from '../fields/Locked';
import { styles } from './dialog.styles';
import { Overlay } from './Overlay';

interface FormDialogProps {
  title: string;
  /** What the button that sends the form says. */
  action: string;
  cancel?: string;
  busy?: boolean;
  /** It can't be sent as it is. */
  disabled?: boolean;
  /** What went wrong, above the buttons. */
  failure?: string;
  /** A cross in the corner stands beside the button that cancels. */
  closable?: boolean;
  /** For a form that keeps more when the cross or Back closes it than after "Cancel". */
  onClose?: () => void;
  /** Keeps the dialog open while its request runs: the answer is shown in it. */
  staysWhileBusy?: boolean;
  /** Off while a finger draws in it. */
  scrollEnabled?: boolean;
  onSubmit: () => void;
  onCancel: () => void;
  children: ReactNode;
}

/** A form over the dimmed screen. */
export function FormDialog({
  title,
  action,
  cancel = 'Cancel',
  busy = false,
  disabled = false,
  failure = '',
  closable = false,
  staysWhileBusy = false,
  scrollEnabled,
  onSubmit,
  onCancel,
  onClose = onCancel,
  children,
}: FormDialogProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Overlay
      aria-label={title}
      animationType="fade"
      onRequestClose={() => !(staysWhileBusy && busy) && onClose()}
    >
      <View style={[styles.backdrop, { paddingTop: top + 16, paddingBottom: bottom + 16 }]}>
        <ScrollView
          style={styles.card}
          scrollEnabled={scrollEnabled}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
        >
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Locked when={busy} style={styles.fields}>
            {children}
          </Locked>
          {failure !== '' && (
            <Text role="alert" style={styles.failure}>
              {failure}
            </Text>
          )}
          <ButtonPair>
            <UIOutlineButton
              text={cancel}
              size="large"
              disabled={staysWhileBusy && busy}
              onPress={onCancel}
            />
            <UIButton
              text={action}
              type="secondary"
              size="large"
              loading={busy}
              disabled={disabled || busy}
              onPress={onSubmit}
            />
          </ButtonPair>
          {closable && (
            <CloseMark size={26} style={styles.close} disabled={staysWhileBusy && busy} onPress={onClose} />
          )}
        </ScrollView>
      </View>
    </Overlay>
  );
}
