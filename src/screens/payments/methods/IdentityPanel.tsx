import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { ModalBox } from '@/components/kit/ModalBox';
import { UIButton } from '@/components/kit/UIButton';
import { TextLink } from '@/screens/account/TextLink';
import { navigate } from '@/shell/navigation';
import { Colors } from '@/theme';

import { styles } from './IdentityPanel.styles';
import { InfoText } from './InfoText';

/** Leads a user whose identity isn't verified yet to the check. */
export function IdentityPanel() {
  const [explained, setExplained] = useState(false);
  return (
    <View style={styles.panel}>
      <Text style={styles.text}>
        Before adding a payment method, your identity must first be verified using our third-party
        verification service.
      </Text>
      <UIButton
        text="Verify Me"
        type="secondary"
        containerStyle={styles.button}
        onPress={() => navigate('VerifyAadhaar')}
      />
      <View style={styles.question}>
        <TextLink style={styles.link} onPress={() => setExplained(true)}>
          Why do I need to be verified?
        </TextLink>
        <Ionicons name="information-circle-outline" size={18} color={Colors.blue} />
      </View>
      <ModalBox
        isVerificationModal
        modalVisible={explained}
        setModalVisible={setExplained}
        text={<InfoText about="identity" />}
      />
    </View>
  );
}
