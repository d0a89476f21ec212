import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Field } from '@/components/fields/Field';
import { UICheckbox } from '@/components/fields/UICheckbox';
import { FormDialog } from '@/components/overlays/FormDialog';
import { Colors, Fonts } from '@/theme';
import { useField } from '@/utils/useField';

import type { ListedCar, ListingActions } from './useListingActions';

/** By the number that the server keeps. */
const reasons = ['Sold Outside Vantrel?', 'Sold On Vantrel?'];
const LONGEST = 20;

const soldTextError = (text: string) => {
  if (text === '') return 'Required Field.';
  return text.length > LONGEST ? `Must be ${LONGEST} characters or fewer` : '';
};

/** Takes a car off the market because it has been sold. */
export function SoldModal({ car, actions }: { car: ListedCar; actions: ListingActions }) {
  const [reason, setReason] = useState(0);
  const text = useField({ typed: soldTextError });
  return (
    <FormDialog
      title="Is Your Vehicle Sold?"
      action="Save"
      cancel="Close"
      busy={actions.isBusy(car.carId)}
      onSubmit={() => text.check() && actions.markSold(car.carId, text.value, reason)}
      onCancel={actions.closeDialog}
    >
      <Text style={styles.text}>Please add reason where your about your car selling.</Text>
      <View role="radiogroup" aria-label="Where was it sold?">
        {reasons.map((title, value) => (
          <UICheckbox
            key={title}
            role="radio"
            title={title}
            checked={reason === value}
            onPress={() => setReason(value)}
          />
        ))}
      </View>
      <Field field={text} placeholder="Type here..." label="Reason" multiline numberOfLines={3} height={90} />
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  text: { ...Fonts.fontRegular, ...Fonts.sub2, color: Colors.lightText },
});
