import type { TextInputProps } from 'react-native';

import { FieldPair, LabelledField, type FieldState } from '@/components/fields/LabelledField';

import type { CardField } from './card';

/** The device's autofill and dictionary would offer to keep the card. */
const unkept: TextInputProps = { autoComplete: 'off', autoCorrect: false, spellCheck: false };

export const CardFields = ({ fields }: { fields: Record<CardField, FieldState> }) => (
  <>
    <LabelledField
      label="Name on Card:"
      field={fields.cardName}
      placeholder="First Name Last Name"
      autoCapitalize="characters"
      {...unkept}
    />
    <LabelledField
      label="Card Number:"
      field={fields.cardNumber}
      placeholder="XXXX XXXX XXXX XXXX"
      keyboardType="numeric"
      {...unkept}
    />
    <FieldPair>
      <LabelledField
        label="Card Expiration:"
        field={fields.cardExpirationDate}
        placeholder="mm/yy"
        keyboardType="name-phone-pad"
        maxLength={5}
        {...unkept}
      />
      <LabelledField
        label="Card CVC/CVV:"
        field={fields.cardCVC}
        placeholder="XXX"
        maxLength={3}
        {...unkept}
      />
    </FieldPair>
  </>
);
