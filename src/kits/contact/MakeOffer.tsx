import { StyleSheet, Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { DigitsField } from '@/components/fields/DigitsField';
import { Colors, Fonts } from '@/theme';

interface MakeOfferProps {
  placeholder?: string;
  amount: string;
  setAmount: (amount: string) => void;
  loading: boolean;
  onSend: () => void;
}

/** Where a price is named. */
export const MakeOffer = ({ placeholder = '13000', amount, setAmount, loading, onSend }: MakeOfferProps) => (
  <View style={styles.row}>
    <DigitsField
      placeholder={placeholder}
      aria-label="Price"
      value={amount}
      onChangeText={setAmount}
      maxLength={12}
      icon={<Text style={styles.sign}>₹</Text>}
      inputWrapStyle={styles.field}
      containerStyle={styles.fieldBox}
    />
    <UIButton
      text="Send Offer"
      loading={loading}
      disabled={loading || Number(amount) === 0}
      containerStyle={styles.button}
      onPress={onSend}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { flex: 1, minWidth: 0 },
  fieldBox: { marginHorizontal: 0, marginVertical: 0 },
  sign: { ...Fonts.fontSemiBold, ...Fonts.h3, marginLeft: 14, color: Colors.darkText },
  button: { width: 130 },
});
