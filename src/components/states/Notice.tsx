import { StyleSheet, Text, View } from 'react-native';

import { Colors, Fonts } from '@/theme';

import { UIButton } from '../buttons/UIButton';

interface NoticeProps {
  text: string;
  button?: string;
  onPress?: () => void;
}

/** Stands in the place of content that isn't there, with what the user can do about it. */
export function Notice({ text, button, onPress }: NoticeProps) {
  return (
    <View style={styles.box}>
      <Text style={styles.text}>{text}</Text>
      {button && <UIButton text={button} onPress={onPress} containerStyle={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 16 },
  text: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.darkText, textAlign: 'center' },
  button: { width: 160 },
});
