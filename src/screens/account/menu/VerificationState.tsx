import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { navigate } from '@/shell/navigation';
import { Colors, Fonts, Texts } from '@/theme';

/** Whether the user's identity is proven, and the way to do it. */
export const VerificationState = ({ verified }: { verified?: boolean }) => (
  <>
    <View style={styles.line}>
      <Ionicons name="shield-checkmark" size={20} color={verified ? Colors.yellow : Colors.darkGrey} />
      <Text style={styles.text}>{verified ? 'Verified User' : 'Unverified User'}</Text>
    </View>
    {!verified && (
      <UIButton
        text="Verify Me"
        type="secondary"
        containerStyle={styles.button}
        onPress={() => navigate('VerifyAadhaar')}
      />
    )}
  </>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { ...Texts.text, ...Fonts.fontMedium, color: Colors.lightText },
  button: { width: 160, borderRadius: 10 },
});
