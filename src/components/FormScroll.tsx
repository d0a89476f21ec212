import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';

/** The scrolling part of a page with fields: the one in use stays above the keyboard. */
export const FormScroll = (scroll: ScrollViewProps) => (
  // On iOS the list makes room for the keyboard itself, and then shows the field in use.
  <KeyboardAvoidingView behavior="padding" enabled={Platform.OS !== 'ios'} style={styles.fill}>
    <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...scroll} />
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
