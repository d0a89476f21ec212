import { View } from 'react-native';

import { CustomInput } from '@/components/fields/CustomInput';
import { Field, FieldError } from '@/components/fields/Field';
import { StateField } from '@/components/fields/StateField';
import { FormSection } from '@/components/page/Section';

import { styles } from './Profile.styles';
import type { useProfileForm } from './useProfileForm';

type AddressFields = Pick<
  ReturnType<typeof useProfileForm>['fields'],
  'address' | 'city' | 'state' | 'zipCode'
>;

export const AddressSection = ({ address, city, state, zipCode }: AddressFields) => (
  <View>
    <FormSection title="Address">
      <Field field={address} placeholder="Address" autoComplete="street-address" maxLength={120} />
      <View style={styles.row}>
        <View style={styles.place}>
          <CustomInput {...city.input} placeholder="City" maxLength={50} />
        </View>
        <View style={styles.place}>
          <StateField
            label="Select State"
            value={state.value}
            error={state.error !== ''}
            contentContainerStyle={[styles.state, state.value !== '' && styles.filled]}
            onChange={state.reset}
          />
        </View>
        <View style={styles.zipCode}>
          <CustomInput
            {...zipCode.input}
            placeholder="Zip Code"
            keyboardType="number-pad"
            autoComplete="postal-code"
            maxLength={6}
          />
        </View>
      </View>
    </FormSection>
    {[city, state, zipCode].map(({ error }, index) => (
      <FieldError key={index} text={error} />
    ))}
  </View>
);
