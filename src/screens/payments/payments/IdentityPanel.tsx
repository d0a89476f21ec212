import { StyleSheet, Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { WhyVerified } from '@/kits/payments/methods/WhyVerified';
import { navigate } from '@/shell/navigation';
import { Colors, Shadows, Texts } from '@/theme';

/** Leads a user whose identity isn't verified yet to the check. */
export const IdentityPanel = () => (
  <View style={styles.panel}>
    <Text style={styles.text}>
      Before adding a payment method, your identity must first be verified using our third-party verification
      service.
    </Text>
    <UIButton text="Verify Me" type="secondary" size="large" onPress={() => navigate('VerifyAadhaar')} />
    <WhyVerified inline />
  </View>
);

const styles = StyleSheet.create({
  panel: { gap: 16, padding: 20, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
  text: { ...Texts.row, color: Colors.darkText },
});
