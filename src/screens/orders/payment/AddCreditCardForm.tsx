import { StyleSheet, Text } from 'react-native';

import type { FieldState } from '@/components/fields/LabelledField';
import { FormDialog } from '@/components/overlays/FormDialog';
import type { CardField } from '@/kits/payments/forms/card';
import { CardFields } from '@/kits/payments/forms/CardFields';
import { Colors, Texts } from '@/theme';

interface AddCreditCardFormProps {
  fields: Record<CardField, FieldState>;
  onSave: () => void;
  onCancel: () => void;
}

export const AddCreditCardForm = ({ fields, onSave, onCancel }: AddCreditCardFormProps) => (
  <FormDialog title="Add Credit Card" action="Save Card" onSubmit={onSave} onCancel={onCancel}>
    <Text style={styles.text}>Enter your credit card information exactly as it appears on the card.</Text>
    <CardFields fields={fields} />
  </FormDialog>
);

const styles = StyleSheet.create({
  text: { ...Texts.text, color: Colors.lightText },
});
