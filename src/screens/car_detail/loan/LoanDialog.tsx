import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { errorText, SOMETHING_WENT_WRONG } from '@/api/errors';
import { sendOnce } from '@/api/lostAnswer';
import type { CarListing } from '@/api/records';
import { api } from '@/api/request';
import { LabelledField } from '@/components/fields/LabelledField';
import { FormDialog } from '@/components/overlays/FormDialog';
import { IdentityDocuments } from '@/kits/documents/IdentityDocuments';
import { useDocuments } from '@/kits/documents/useDocuments';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { useStore } from '@/store';
import { begunAfter } from '@/store/begunAfter';
import { mergeUser } from '@/store/session';
import { Colors, Fonts } from '@/theme';
import { creditOf } from '@/utils/credit';
import { formatCurrency } from '@/utils/format';
import { successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { digitsOnly, useField } from '@/utils/useField';

import { loanError } from './loanRules';

interface LoanDialogProps {
  car: CarListing;
  onApplied: () => void;
  /** The request was refused: there may be a loan already. */
  onFailed: () => void;
  onClose: () => void;
}

/** Asks the operator for a loan on a car; the first time with pictures of two documents. */
export function LoanDialog({ car, onApplied, onFailed, onClose }: LoanDialogProps) {
  const { carId } = car;
  const { isFocused } = useNavigation();
  const user = useStore((state) => state.user.user);
  const documents = useDocuments(user?.loanDocs ? [] : ['pan', 'aadhaar']);
  const amount = useField({ accepts: digitsOnly, typed: (text) => loanError(text, car, user) });
  const [failure, setFailure] = useState('');

  const applying = useAction(
    async () => {
      if (!user) return setFailure('You Need To Log In First!');
      const addresses = await documents.upload(user, 'loan').catch(() => setFailure(SOMETHING_WENT_WRONG));
      if (!addresses) return;
      const request = { carId, amount: amount.value, employeType: 'business', ...addresses };
      await sendOnce<unknown>(
        ['loans', carId, amount.value],
        () => api.post('loans', request),
        () => begunAfter(carId, 'loan'),
      );
      onApplied();
      if (documents.asked.length > 0) mergeUser(user.email, { ...addresses, loanDocs: true });
      if (isFocused()) successToast('Loan Applied Successfully!');
      logEvent('apply_loan_mobile_click', ScreenNames.BUYER_CAR_DETAILS);
      onClose();
    },
    (error) => {
      setFailure(errorText(error, 'message', 'Some Error Occured'));
      onFailed();
    },
  );
  const close = (event: string) => () => {
    onClose();
    logEvent(event, ScreenNames.BUYER_CAR_DETAILS);
  };

  return (
    <FormDialog
      title="Apply For Loan"
      action="Next"
      busy={applying.busy}
      disabled={amount.value === '' || amount.error !== '' || !documents.isComplete}
      failure={failure}
      closable
      staysWhileBusy
      onSubmit={applying.run}
      onCancel={close('cancel_loan_modal_click')}
      onClose={close('close_loan_modal_click')}
    >
      <IdentityDocuments
        documents={documents}
        onOpen={(kind) =>
          kind === 'aadhaar' && logEvent('upload_aadhaar_card_mobile_click', ScreenNames.BUYER_CAR_DETAILS)
        }
        onPicked={(from) =>
          logEvent('update_profile_image_mobile_click', ScreenNames.PROFILE_SCREEN, { type: from })
        }
      />
      <LabelledField
        label="Loan Amount"
        placeholder="Enter Loan Amount"
        keyboardType="number-pad"
        maxLength={12}
        field={amount}
      />
      {creditOf(user) === 'approved' && (
        <Text style={styles.limit}>
          You are eligible upto for{' '}
          <Text style={styles.amount}>{formatCurrency(user?.creditLimit ?? 0)}</Text>
        </Text>
      )}
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  limit: { ...Fonts.fontRegular, ...Fonts.sub2, color: Colors.lightText },
  amount: { ...Fonts.fontSemiBold, color: Colors.primary_Color },
});
