import { StyleSheet, Text, View } from 'react-native';

import { errorText } from '@/api/errors';
import { UIButton } from '@/components/buttons/UIButton';
import { DigitsField } from '@/components/fields/DigitsField';
import { errorToast } from '@/components/overlays/toasts';
import { Colors, Fonts } from '@/theme';
import { useAction } from '@/utils/useAction';

import type { Chat } from '../useChat';

interface MakeOfferProps {
  chat: Chat;
  amount: string;
  setAmount: (amount: string) => void;
}

/** The seller names a price. */
export function MakeOffer({ chat, amount, setAmount }: MakeOfferProps) {
  const price = amount.replace(/^0+/, '');
  const propose = useAction(
    async () => {
      await chat.proposePrice(price);
      setAmount('');
    },
    (error) => errorToast(errorText(error, 'message')),
  );
  return (
    <View style={styles.row}>
      <DigitsField
        placeholder="13000"
        aria-label="Price in rupees"
        value={amount}
        onChangeText={setAmount}
        maxLength={12}
        startIcon={<Text style={styles.sign}>{chat.settings.currency}</Text>}
        inputWrapStyle={styles.field}
        containerStyle={styles.fieldBox}
      />
      <UIButton
        text="Send Offer"
        loading={propose.busy}
        disabled={propose.busy || price === ''}
        containerStyle={styles.button}
        onPress={() => propose.run()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { flex: 1, minWidth: 0 },
  fieldBox: { marginHorizontal: 0, marginVertical: 0 },
  sign: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.darkText },
  button: { width: 130 },
});
