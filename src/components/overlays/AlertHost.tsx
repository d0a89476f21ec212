import { Pressable, Text, View } from 'react-native';

import { useFirstAlert } from '@/platform/alerts';

import { styles } from './AlertHost.styles';
import { styles as dialog } from './dialog.styles';
import { Overlay } from './Overlay';

/** Draws the alerts of platforms that have none of their own. Stands once, above everything else. */
export function AlertHost() {
  const alert = useFirstAlert();
  if (!alert) return null;
  const { title, message, buttons, answer } = alert;
  const dismiss = () => answer(buttons[0] ?? '');
  return (
    <Overlay aria-label={title} animationType="fade" onRequestClose={dismiss}>
      <View style={dialog.backdrop}>
        <View role="alertdialog" aria-label={title} style={[dialog.card, styles.box]}>
          <Text role="heading" style={dialog.title}>
            {title}
          </Text>
          {message !== '' && <Text style={styles.message}>{message}</Text>}
          <View style={styles.buttons}>
            {buttons.map((text) => (
              <Pressable key={text} role="button" style={styles.button} onPress={() => answer(text)}>
                <Text style={styles.buttonText}>{text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Overlay>
  );
}
