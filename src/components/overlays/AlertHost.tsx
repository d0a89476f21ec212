import { Pressable, StyleSheet, Text, View } from 'react-native';

import { useFirstAlert } from '@/platform/alerts';
import { Colors, Fonts, Texts } from '@/theme';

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

const styles = StyleSheet.create({
  box: { gap: 8, maxWidth: 340, padding: 20, paddingBottom: 12 },
  message: { ...Texts.row, color: Colors.lightText },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, marginTop: 8 },
  button: {
    minHeight: 44,
    minWidth: 64,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 12,
  },
  buttonText: { ...Fonts.fontMedium, ...Fonts.h2, color: Colors.blue },
});
