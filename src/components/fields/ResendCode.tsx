import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text } from 'react-native';

import { Colors, Fonts } from '@/theme';
import { serverTime, useNow } from '@/utils/clock';
import { useAction } from '@/utils/useAction';

interface ResendCodeProps {
  seconds?: number;
  /** Tells the user about a failure itself; the countdown starts anew when it has ended. */
  onResend: () => unknown;
}

/** Give it the id of the last code as `key`, and the countdown starts anew with each one. */
export function ResendCode({ seconds = 60, onResend }: ResendCodeProps) {
  const [start, setStart] = useState(serverTime);
  const now = useNow();
  const restart = () => setStart(serverTime());
  const resend = useAction(async () => {
    await onResend();
    restart();
  }, restart);

  const left = Math.min(seconds, Math.ceil(seconds - (now - start) / 1000));
  if (resend.busy) return <ActivityIndicator color={Colors.blue} accessibilityLabel="Sending" />;
  if (left <= 0) {
    return (
      <Text role="button" style={[styles.text, styles.blue]} onPress={() => resend.run()}>
        Resend OTP
      </Text>
    );
  }
  return (
    <Text style={styles.text}>
      Resend OTP in <Text style={styles.blue}>{left}</Text> seconds
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.darkText, textAlign: 'center' },
  blue: { color: Colors.blue },
});
