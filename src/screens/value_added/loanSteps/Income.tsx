import { useState } from 'react';

import { errorText, required } from '@/api/errors';
import type { Email } from '@/api/records';
import { creditDecision } from '@/api/records/account';
import { api } from '@/api/request';
import { FieldError } from '@/components/fields/Field';
import { LabelledField } from '@/components/fields/LabelledField';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { mergeUser } from '@/store/session';
import { creditOf } from '@/utils/credit';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { digitsOnly } from '@/utils/useField';
import { useForm } from '@/utils/useForm';

import { Choice, StepForm } from './StepForm';

const employmentTypes = [
  { value: 'salaried', text: 'Salaried' },
  { value: 'selfemployed', text: 'Self-Employed' },
];
const answers = [
  { value: 'yes', text: 'Yes' },
  { value: 'no', text: 'No' },
];
const rules = {
  employmentType: {},
  haveIncomeProved: {},
  companyName: {},
  monthlyIncome: { accepts: digitsOnly },
  existingEmi: { accepts: digitsOnly },
};

export const useIncomeForm = () => useForm(rules);

interface IncomeProps {
  form: ReturnType<typeof useIncomeForm>;
  /** Of the applicant. */
  email: Email;
  onDone: (isEligible: boolean) => void;
}

/** What the applicant earns and owes; the answer is the limit. */
export function Income({ form, email, onDone }: IncomeProps) {
  const { fields, values } = form;
  const [failure, setFailure] = useState('');
  const { employmentType, monthlyIncome, existingEmi } = values();

  const sending = useAction(
    async () => {
      setFailure('');
      const application = { ...values(), existingEmi: existingEmi || '0', step: 2 };
      const { data } = await api.post('loans/generate', application);
      const decision = required(creditDecision(data ?? {}));
      // What it leaves out of an earlier one no longer holds.
      mergeUser(email, { creditLimit: undefined, creditScore: undefined, ...decision });
      void logEvent('loan_income_mobile_click', ScreenNames.CAR_LOANS, { step: 2 });
      return creditOf(decision) === 'approved';
    },
    (error) => setFailure(errorText(error, 'error')),
    (isEligible) => {
      if (isEligible) successToast('You are eligible for loan');
      else errorToast('You are not eligible for pre-approved loan');
      onDone(isEligible);
    },
  );

  return (
    <StepForm
      button="Get My EMI Offer"
      isComplete={[employmentType, monthlyIncome].every(Boolean)}
      busy={sending.busy}
      onSend={sending.run}
    >
      <Choice label="Employment Type" options={employmentTypes} field={fields.employmentType} isLogged />
      {employmentType === 'salaried' && (
        <LabelledField
          label="Your Company's Name"
          placeholder="Company Name"
          maxLength={300}
          field={fields.companyName}
        />
      )}
      <Choice
        label="Do you have a valid income prove?"
        options={answers}
        field={fields.haveIncomeProved}
        isLogged
      />
      <LabelledField
        label="Your monthly income"
        placeholder="₹"
        keyboardType="number-pad"
        maxLength={10}
        field={fields.monthlyIncome}
      />
      <LabelledField
        label="Any existing EMI?"
        placeholder="₹"
        keyboardType="number-pad"
        maxLength={15}
        field={fields.existingEmi}
      />
      <FieldError text={failure} />
    </StepForm>
  );
}
