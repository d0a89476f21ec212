import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { api } from '@/api/request';
import { CustomInput } from '@/components/fields/CustomInput';
import { LabelledField } from '@/components/fields/LabelledField';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useForm } from '@/utils/useForm';

import { Choice, Question, StepForm } from './StepForm';

const houseTypes = [
  { value: 'owned', text: 'Owned' },
  { value: 'rented', text: 'Rented' },
];

export const useAddressForm = () => useForm({ houseType: {}, address: {}, city: {} });

interface AddressProps {
  form: ReturnType<typeof useAddressForm>;
  onDone: () => void;
}

/** Where the applicant lives. */
export function Address({ form, onDone }: AddressProps) {
  const { fields, values } = form;

  const sending = useAction(
    () => api.post('loans/generate', { ...values(), step: 1 }),
    () => errorToast(SOMETHING_WENT_WRONG),
    () => {
      successToast('Address added successfully');
      void logEvent('loan_address_mobile_click', ScreenNames.CAR_LOANS, { step: 1 });
      onDone();
    },
  );

  return (
    <StepForm
      button="Next"
      isComplete={Object.values(values()).every(Boolean)}
      busy={sending.busy}
      onSend={sending.run}
    >
      <Choice label="House Type" options={houseTypes} field={fields.houseType} isLogged />
      {fields.houseType.value !== '' && (
        <Question text="Full Address">
          <CustomInput
            label="Full Address"
            placeholder="Your Address"
            multiline
            height={115}
            bgWhite
            maxLength={100}
            {...fields.address.input}
          />
        </Question>
      )}
      <LabelledField label="City" placeholder="Your City" maxLength={10} field={fields.city} />
    </StepForm>
  );
}
