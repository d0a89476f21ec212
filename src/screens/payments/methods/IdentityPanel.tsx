import { Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { navigate } from '@/shell/navigation';

import { styles } from './IdentityPanel.styles';
import { WhyVerified } from './WhyVerified';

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
