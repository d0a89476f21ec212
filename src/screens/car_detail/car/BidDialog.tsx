/*
 * Asks for a bid, and for the user's name if none is known, and sends both through placeBid.
 * Submitting checks the fields first and then runs one action; its success closes the dialog,
 * while a failure leaves it open with what was typed. Toasts depend on whether the screen is still
 * in front when the answer comes, because the user may have moved on meanwhile.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';

import { ApiError } from '@/api/errors';
import type { CarBidStatus, CarListing } from '@/api/records';
import { FieldPair, LabelledField } from '@/components/fields/LabelledField';
import { FormDialog } from '@/components/overlays/FormDialog';
import { bidError } from '@/kits/auction/bidding/bidding';
import type { Bidding } from '@/kits/auction/bidding/useBidding';
import { priceText } from '@/kits/cars/cards/cardRules';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { useStore } from '@/store';
import { Colors, Fonts } from '@/theme';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { digitsOnly, rule } from '@/utils/useField';
import { useForm } from '@/utils/useForm';

interface BidDialogProps {
  car: CarListing;
  status: CarBidStatus;
  placeBid: Bidding['placeBid'];
  onClose: () => void;
}

/**
 * Both name fields share these rules; the name goes into the message, so 'First' gives "First Name
 * is required."
 */
const nameRules = (name: string) => ({
  typed: rule(`${name} Name is required.`),
  sent: rule('Required Field.'),
});

export function BidDialog({ car, status, placeBid, onClose }: BidDialogProps) {
  const { isFocused } = useNavigation();
  // Either name is enough. A user with just a last name is not asked for the first one.
  const hasName = useStore(({ user }) => Boolean(user.user?.firstName || user.user?.lastName));
  const { fields } = useForm({
    amount: {
      accepts: digitsOnly,
      typed: rule('Please enter Bid Amount'),
      // Judged against the status passed in as a prop, so the limit follows the status of the
      // current render.
      sent: (amount) => bidError(amount, status),
    },
    firstName: nameRules('First'),
    lastName: nameRules('Last'),
  });
  const { amount, firstName, lastName } = fields;
  // This one value decides three things: whether the name fields are drawn, whether they are
  // checked and whether names are sent. Keep them tied to it, or a hidden empty field could block
  // the bid.
  const names = hasName ? undefined : { firstName: firstName.value, lastName: lastName.value };

  const sending = useAction(
    async () => {
      await placeBid(amount.value, names);
      // Asked after the wait, not before it. The dialog closes in either case.
      if (isFocused()) successToast('Added Bid!');
      onClose();
    },
    (error) => {
      // A 406 is about the amount, so the message goes to that field, even if the screen is not in
      // front. Other failures have no field to point at and become a toast.
      if (error instanceof ApiError && error.status === 406) {
        amount.setError('Bid amount should be more than current bid');
      } else if (isFocused()) errorToast("Couldn't Add Bid");
    },
  );
  const submit = () => {
    const asked = names ? [amount, firstName, lastName] : [amount];
    // The checks run through map before every looks at them, because every alone would stop at the
    // first bad field. With an empty amount and an empty first name, both get checked in one
    // press.
    if (asked.map((field) => field.check()).every(Boolean)) sending.run();
  };
  const cancel = () => {
    onClose();
    logEvent('bid_cancel_mobile_click', ScreenNames.BUYER_CAR_DETAILS);
  };

  return (
    <FormDialog
      title="Place A Bid"
      action="Place"
      busy={sending.busy}
      staysWhileBusy
      onSubmit={submit}
      onCancel={cancel}
    >
      <Text style={styles.current}>Current Bid: {priceText(car)}</Text>
      {names && (
        <FieldPair>
          <LabelledField label="First Name:" placeholder="Asha" autoCapitalize="words" field={firstName} />
          <LabelledField label="Last Name:" placeholder="Verma" autoCapitalize="words" field={lastName} />
        </FieldPair>
      )}
      <LabelledField
        label="Bid Price"
        placeholder="Enter the Bid Price"
        keyboardType="number-pad"
        maxLength={12}
        field={amount}
      />
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  current: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.darkText },
});
