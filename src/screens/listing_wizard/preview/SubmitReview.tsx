import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { FieldPair, LabelledField } from '@/components/fields/LabelledField';
import { StateField } from '@/components/fields/StateField';
import { UICheckbox } from '@/components/fields/UICheckbox';
import { FormDialog } from '@/components/overlays/FormDialog';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { Colors, Texts } from '@/theme';

import { livesSomewhere } from '../more/submission';
import { useReviewForm } from './useReviewForm';

interface SubmitReviewProps extends Pick<TabProps, 'listing' | 'user' | 'save'> {
  onClose: () => void;
}

/** Hands a listing to the operator's review, the first time or after a problem. */
export function SubmitReview({ onClose, ...tab }: SubmitReviewProps) {
  const { user } = tab;
  const { fields, submit, busy } = useReviewForm(tab, onClose);
  const { address, city, state, zipCode } = fields;
  const [isAtHome, setIsAtHome] = useState(false);
  const toggleHome = () => {
    setIsAtHome(!isAtHome);
    address.reset(user.address);
    city.reset(user.city);
    state.reset(user.state);
    zipCode.reset(user.zipCode);
  };

  return (
    <FormDialog
      title="Submit for review"
      action="Next"
      cancel="Back"
      busy={busy}
      staysWhileBusy
      onSubmit={submit}
      onCancel={onClose}
    >
      <LabelledField
        label="Additional Info"
        placeholder="Type here..."
        multiline
        field={fields.additionalInfo}
      />
      {livesSomewhere(user) && (
        <View>
          <UICheckbox title="Current Address" checked={isAtHome} onPress={toggleHome} />
          <Text style={styles.home}>
            {user.address}
            {'\n'}
            {[user.city, user.state, user.zipCode].join(', ')}
          </Text>
        </View>
      )}
      {!isAtHome && (
        <>
          <LabelledField label="Street Address" placeholder="Street Address" field={address} />
          <FieldPair>
            <LabelledField label="City" placeholder="City" field={city} />
            <View>
              <Text style={styles.label}>State</Text>
              <StateField label="State" value={state.value} onChange={state.reset} />
            </View>
          </FieldPair>
          <LabelledField
            label="Pin Code"
            placeholder="Pin Code"
            keyboardType="number-pad"
            maxLength={6}
            field={zipCode}
          />
        </>
      )}
      {!user.number && (
        <LabelledField
          label="Phone Number"
          placeholder="Phone Number"
          keyboardType="number-pad"
          maxLength={10}
          field={fields.phone}
        />
      )}
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  home: { ...Texts.note, marginLeft: 44, color: Colors.lightText },
  label: { ...Texts.label, marginBottom: 4, color: Colors.darkText },
});
