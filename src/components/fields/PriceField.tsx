import { StyleSheet, Text } from 'react-native';

import { Colors, Texts } from '@/theme';

import { LabelledField, type FieldState } from './LabelledField';

interface PriceFieldProps {
  label: string;
  field: FieldState;
  placeholder?: string;
}

/** Takes whole rupees. */
export const PriceField = ({ placeholder = 'Enter Bid Price', ...props }: PriceFieldProps) => (
  <LabelledField
    icon={<Text style={styles.rupee}>₹</Text>}
    placeholder={placeholder}
    keyboardType="number-pad"
    {...props}
  />
);

const styles = StyleSheet.create({
  rupee: { ...Texts.heading, marginLeft: 12, color: Colors.lightText },
});
