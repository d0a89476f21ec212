import { Alert } from 'react-native';

/** The system's own dialog. Gives the text of the pressed button; of several, the first is the one that changes nothing. */
export const systemAlert = (title: string, message = '', buttons: readonly string[] = ['OK']) =>
  new Promise<string>((resolve) =>
    Alert.alert(
      title,
      message,
      buttons.map((text, index) => ({
        text,
        style: buttons.length > 1 && index === 0 ? 'cancel' : 'default',
        onPress: () => resolve(text),
      })),
    ),
  );
