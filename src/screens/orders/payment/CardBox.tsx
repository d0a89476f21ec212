import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { FieldError } from '@/components/fields/Field';
import { UITextInput } from '@/components/fields/UITextInput';
import { CARD_CHARGES } from '@/config';
import { AddButton, MethodBox } from '@/kits/payments/methods/MethodBox';
import { MethodRow } from '@/kits/payments/methods/MethodRow';
import { Colors, Fonts } from '@/theme';
import { NUM_REGEX } from '@/utils/patterns';
import { errorToast } from '@/utils/toasts';
import { rule } from '@/utils/useField';

import { AddCreditCardForm } from './AddCreditCardForm';
import { readAmount, shownAmount } from './money';
import { useCardForm } from './useCardForm';
import type { ChangePayment, PaymentRecord } from './usePaymentValues';

interface CardBoxProps {
  checkout: PaymentRecord;
  change: ChangePayment;
  ticked: boolean;
  onTick: () => void;
  onEdit: () => void;
  onInfo: () => void;
}

const amountMessage = rule('Amount is required', NUM_REGEX, 'Invalid Field');

/** Paying by card: the card itself, and the amount that is taken from it once it is applied. */
export function CardBox({ checkout, change, ticked, onTick, onEdit, onInfo }: CardBoxProps) {
  const { cardNumber, cardMoney, cardMoneyApplied, cardMoneyError } = checkout;
  const card = useCardForm(checkout, change);
  const [typedAmount, setTypedAmount] = useState('');

  const handleResetCard = () => {
    card.open();
    onEdit();
  };
  const changeAmount = (text: string) => {
    setTypedAmount(text);
    change({
      cardMoneyApplied: false,
      cardMoneyError: amountMessage(text),
      cardMoney: readAmount(text, checkout.totalAmount),
    });
  };
  const apply = () => {
    const message = amountMessage(String(cardMoney));
    change({ cardMoneyError: message });
    if (message || !card.mayPay()) return;
    if (checkout.remainingBalance < Number(cardMoney)) return errorToast('Amount should be less');
    change({ cardMoneyApplied: true });
  };

  return (
    <MethodBox
      icon="card"
      title="Credit Card"
      onInfo={onInfo}
      note={card.saved ? `(${CARD_CHARGES} fee will be applied)` : undefined}
      button={!card.complete && <AddButton text="Add Card" onPress={card.open} />}
    >
      {card.saved && (
        <>
          <MethodRow
            icon="card"
            name="Card"
            detail={`**${cardNumber.slice(-4)}`}
            ticked={ticked}
            onTick={onTick}
          >
            <Pressable role="button" aria-label="Edit card" style={styles.edit} onPress={handleResetCard}>
              <Ionicons name="create-outline" size={22} color={Colors.primary_Color} />
            </Pressable>
          </MethodRow>
          <FieldError text={card.error} />
          <View style={styles.amount}>
            <UITextInput
              value={shownAmount(typedAmount, cardMoney)}
              onChangeText={changeAmount}
              placeholder="Amount"
              error={cardMoneyError}
              icon={<Text style={styles.rupee}>₹</Text>}
              inputWrapStyle={styles.field}
              containerStyle={styles.input}
              inputStyle={styles.text}
              errorStyle={styles.message}
            />
            {cardMoneyApplied ? (
              <AddButton
                text="Undo"
                containerStyle={styles.button}
                onPress={() => change({ cardMoneyApplied: false })}
              />
            ) : (
              <AddButton
                text="Apply"
                disabled={!ticked || !cardMoney}
                containerStyle={styles.button}
                onPress={apply}
              />
            )}
          </View>
        </>
      )}
      {card.isOpen && <AddCreditCardForm fields={card.fields} onSave={card.save} onCancel={card.cancel} />}
    </MethodBox>
  );
}

const styles = StyleSheet.create({
  // Beside the name: on a narrow phone the tag below needs the row's whole width.
  edit: { alignSelf: 'flex-start', margin: -6, padding: 8 },
  amount: { flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
  input: {
    minHeight: 46,
    marginVertical: 0,
    marginHorizontal: 0,
    paddingLeft: 12,
    boxShadow: 'none',
    elevation: 0,
  },
  text: { ...Fonts.h2, lineHeight: 20, marginLeft: 8 },
  rupee: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.lightText },
  message: { ...Fonts.fontRegular, ...Fonts.small, marginTop: 4, paddingHorizontal: 0, textAlign: 'left' },
  button: { height: 46, minWidth: 84 },
});
