import { StyleSheet, View } from 'react-native';

import { errorText } from '@/api/errors';
import { api } from '@/api/request';
import { CustomInput } from '@/components/fields/CustomInput';
import { FieldError } from '@/components/fields/Field';
import { LabelledField } from '@/components/fields/LabelledField';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { ZIP_CODE_REGEX } from '@/utils/patterns';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { digitsOnly, rule } from '@/utils/useField';
import { useForm } from '@/utils/useForm';
import { validatePan } from '@/utils/validators';

import { Choice, NOT_COMPLETE, Question, StepForm } from './StepForm';

const genders = ['Male', 'Female', 'Other'].map((value) => ({ value, text: value }));

const digits = (pattern: RegExp, error: string) => ({
  accepts: digitsOnly,
  typed: rule('', pattern, error),
});
const rules = {
  fullName: {},
  day: digits(/^(0?[1-9]|[12]\d|3[01])$/, 'Please enter valid day'),
  month: digits(/^(0?[1-9]|1[0-2])$/, 'Please enter valid month'),
  year: digits(/^[1-9]\d{3}$/, 'Please enter valid year'),
  panNumber: {
    keeps: (text: string) => text.toUpperCase(),
    typed: (text: string) =>
      text === '' || validatePan(text.toUpperCase()) ? '' : 'Please enter valid pan number',
  },
  gender: {},
  pincode: digits(ZIP_CODE_REGEX, 'Please enter valid pincode'),
};

export const usePanForm = () => useForm(rules, { gender: 'Male' });

interface PanProps {
  form: ReturnType<typeof usePanForm>;
  onDone: () => void;
}

/** Who asks. */
export function Pan({ form, onDone }: PanProps) {
  const { fields, values, check } = form;
  const birth = [
    { name: 'Day', length: 2, field: fields.day },
    { name: 'Month', length: 2, field: fields.month },
    { name: 'Year', length: 4, field: fields.year },
  ];

  const sending = useAction(
    () => api.post('loans/generate', { ...values(), step: 0, version: 1 }),
    (error) => errorToast(errorText(error, 'error')),
    () => {
      successToast('Loan generated successfully');
      void logEvent('loan_pan_mobile_click', ScreenNames.CAR_LOANS, { step: 0, version: 1 });
      onDone();
    },
  );

  return (
    <StepForm
      button="Next"
      isComplete={Object.values(values()).every(Boolean)}
      busy={sending.busy}
      onSend={() => (check() ? sending.run() : errorToast(NOT_COMPLETE))}
    >
      <LabelledField
        label="Your Full Name"
        placeholder="Priya Sharma"
        autoComplete="name"
        maxLength={255}
        field={fields.fullName}
      />
      <Question text="Year Date of Birth">
        <View style={styles.birth}>
          {birth.map(({ name, length, field }) => (
            <View key={name} style={styles.part}>
              <CustomInput
                placeholder={name}
                keyboardType="number-pad"
                maxLength={length}
                bgWhite
                height={46}
                {...field.input}
              />
            </View>
          ))}
        </View>
        {birth.map(({ name, field }) => (
          <FieldError key={name} text={field.error} />
        ))}
      </Question>
      <LabelledField
        label="PAN (Permanent Account Number)"
        placeholder="DJXXXXXXX"
        autoCapitalize="characters"
        autoCorrect={false}
        maxLength={10}
        field={fields.panNumber}
      />
      <Choice label="Gender" options={genders} field={fields.gender} />
      <LabelledField
        label="Pincode"
        placeholder="501XXX"
        keyboardType="number-pad"
        maxLength={6}
        field={fields.pincode}
      />
    </StepForm>
  );
}

const styles = StyleSheet.create({
  birth: { flexDirection: 'row', gap: 10 },
  part: { flex: 1, minWidth: 0 },
});
