import type { TextInputProps } from 'react-native';

import { FieldPair, FormField, type FieldState } from '@/components/fields/FormField';

import type { CardField } from './card';

/** The device's autofill and dictionary would offer to keep the card. */
const unkept: TextInputProps = { autoComplete: 'off', autoCorrect: false, spellCheck: false };

export const CardFields = ({ fields }: { fields: Record<CardField, FieldState> }) => (
  <>
    <FormField
      label="Name on Card:"
      field={fields.cardName}
      placeholder="First Name Last Name"
      autoCapitalize="characters"
      {...unkept}
    />
    <FormField
      label="Card Number:"
      field={fields.cardNumber}
      placeholder="XXXX XXXX XXXX XXXX"
      keyboardType="numeric"
      {...unkept}
    />
    <FieldPair>
      <FormField
        label="Card Expiration:"
        field={fields.cardExpirationDate}
        placeholder="mm/yy"
        keyboardType="name-phone-pad"
        maxLength={5}
        {...unkept}
      />
      <FormField label="Card CVC/CVV:" field={fields.cardCVC} placeholder="XXX" maxLength={3} {...unkept} />
    </FieldPair>
  </>
);
