import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { errorText, SOMETHING_WENT_WRONG } from '@/api/errors';
import { CustomInput } from '@/components/fields/CustomInput';
import { Field } from '@/components/fields/Field';
import { UIModalDropdown } from '@/components/fields/UIModalDropdown';
import { FormDialog } from '@/components/overlays/FormDialog';
import { SquareButton } from '@/kits/listing/actions/ListHead';
import { Colors, Texts } from '@/theme';
import { PHONE_NUMBER_REGEX } from '@/utils/patterns';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { digitsOnly, rule } from '@/utils/useField';
import { useForm } from '@/utils/useForm';

import { addCarLead, findCars, type CarChoice } from './addCarLead';

interface AddLeadProps {
  sellerId: string;
  open: boolean;
  onClose: () => void;
  onAdded: () => void;
}

/** Somebody who rang or came by becomes a lead. What was entered is still there when the form opens again. */
export function AddLead({ sellerId, open, onClose, onAdded }: AddLeadProps) {
  const [searchText, setSearchText] = useState('');
  const [found, setFound] = useState<{ searchText: string; cars: CarChoice[] }>();
  const [car, setCar] = useState<CarChoice>();
  const form = useForm({
    number: {
      accepts: digitsOnly,
      typed: rule('Phone number is required', PHONE_NUMBER_REGEX, 'Phone number is invalid'),
      sent: rule('Invalid Phone Number', PHONE_NUMBER_REGEX, 'Invalid Phone Number'),
    },
    note: {},
  });
  const { number, note } = form.fields;
  /** Those found for another text don't answer what stands in the field now. */
  const cars = found?.searchText === searchText ? found.cars : undefined;

  const search = useAction(
    async () => setFound({ searchText, cars: await findCars(sellerId, searchText) }),
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  const find = () => searchText !== '' && search.run();

  const clear = () => {
    onClose();
    setSearchText('');
    setCar(undefined);
    form.reset();
  };
  const add = useAction(
    async (carId: string) => {
      await addCarLead({ number: number.value, carId, note: note.value, userId: sellerId });
      successToast('Lead Added Successfully');
      clear();
      onAdded();
    },
    (error) => {
      const reason = errorText(error, 'Message', '');
      errorToast(reason || 'Could not add lead');
      if (reason) clear();
    },
  );

  if (!open) return null;
  return (
    <FormDialog
      title="Add Lead"
      action="Add Lead"
      busy={add.busy}
      disabled={!car || number.value === '' || note.value === ''}
      staysWhileBusy
      closable
      onSubmit={() => car && number.check() && add.run(car.value)}
      onClose={onClose}
      onCancel={() => {
        setSearchText('');
        onClose();
      }}
    >
      <View style={styles.search}>
        <View style={styles.field}>
          <CustomInput
            value={searchText}
            placeholder="Search Your Car..."
            returnKeyType="search"
            height={46}
            onChangeText={setSearchText}
            onSubmitEditing={find}
          />
        </View>
        <SquareButton label="Search" icon="search" busy={search.busy} onPress={find} />
      </View>
      {cars?.length === 0 && <Text style={styles.none}>No Cars Found</Text>}
      {(cars?.length || car) && (
        <UIModalDropdown
          label="Select Car"
          data={cars}
          initial={car}
          error={!car}
          onSelected={({ Name, value }) => setCar(Name && value ? { Name, value } : undefined)}
        />
      )}
      <Field field={number} placeholder="Enter User Phone Number" keyboardType="phone-pad" maxLength={10} />
      <Field field={note} placeholder="Add Note" multiline height={90} />
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', alignItems: 'flex-end', gap: 10 },
  field: { flex: 1 },
  none: { ...Texts.note, color: Colors.lightText },
});
