import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/api/request';
import { SIGNED_IMAGE } from '@/assets';
import { UIButton } from '@/components/buttons/UIButton';
import { UICheckbox } from '@/components/fields/UICheckbox';
import { FaqLink } from '@/components/page/InfoText';
import { SignatureBlock } from '@/kits/orders/SignatureBlock';
import { Colors, Texts } from '@/theme';
import { carTitle } from '@/utils/format';
import { nameOrPhone } from '@/utils/names';

import { HelpRow } from '../identity/HelpRow';
import { totalsOf } from './payment';
import { SeePaymentStatus, StepMessage } from './StepMessage';
import type { HandoverPanelProps } from './useHandover';
import { useHandoverStep } from './useHandoverStep';

const PROTOCOL = 'Please note that this can take 5-7 days as part of our transaction security protocol.';

/** Until the payment status has come, nobody says that money is missing. */
const missingPayment = (paid: boolean | undefined, text: string) =>
  paid === undefined ? 'The payment status isn’t known yet.' : `${text} ${PROTOCOL}`;

/** An order's fourth step: both sides sign, the seller first. */
export function BillofSale(props: HandoverPanelProps) {
  const { view, isSeller, paid, seePaymentStatus } = props;
  if (view === 'waitForSeller') {
    return <RenderBuyerBillOfSaleVerification paid={paid} seePaymentStatus={seePaymentStatus} />;
  }
  if (view === 'signed') {
    const next = isSeller
      ? 'Once the buyer signs the Bill of Sale, you will be able to schedule pickup.'
      : 'Once the seller requests a time, you will be able to schedule pickup!';
    return <StepMessage picture={SIGNED_IMAGE} text={`You’re almost done! ${next}`} />;
  }
  return <SigningForm {...props} />;
}

type WaitProps = Pick<HandoverPanelProps, 'paid' | 'seePaymentStatus'>;

const RenderBuyerBillOfSaleVerification = ({ paid, seePaymentStatus }: WaitProps) => (
  <StepMessage
    text={
      paid
        ? 'Once the seller signs the Bill of Sale, you’ll be able to sign. If they take longer than a day to sign it, send them a message to remind them!'
        : missingPayment(paid, 'Payment must be transferred to the seller’s account before they can sign.')
    }
  >
    <SeePaymentStatus seePaymentStatus={seePaymentStatus} />
  </StepMessage>
);

function SigningForm(props: HandoverPanelProps) {
  const { isSeller, paid, merge, setscrollEnabled, seePaymentStatus } = props;
  const { run, busy, name, uploadSign } = useHandoverStep(props);
  const [signature, setSignature] = useState('');
  const [agreed, setAgreed] = useState(false);
  const onSignComplete = () =>
    run({
      work: async () => {
        const signUrl = await uploadSign(isSeller ? 'SellerSign' : 'BuyerSign', signature);
        await api.post('buy/sign', { ...name, type: isSeller ? 1 : 0, signUrl });
        await merge({ order: isSeller ? { sellerSignUrl: signUrl } : { buyerSignUrl: signUrl } });
      },
      done: 'Sign Added Successfully',
      failed: "Couldn't add sign",
    });
  return (
    <View style={styles.form}>
      {paid ? (
        <SignatureBlock
          signature={signature}
          disabled={busy}
          onChange={setSignature}
          onSigning={(signing) => setscrollEnabled(!signing)}
        />
      ) : (
        <StepMessage
          text={missingPayment(paid, 'Payment must be transferred to your account before you can sign.')}
        >
          <SeePaymentStatus seePaymentStatus={seePaymentStatus} />
        </StepMessage>
      )}
      <UICheckbox
        title={agreementOf(props)}
        titleStyle={styles.agreement}
        containerStyle={styles.checkbox}
        checked={agreed}
        disabled={!paid || busy}
        onPress={() => setAgreed(!agreed)}
      />
      <UIButton
        text="Sign Bill of sale"
        type="secondary"
        size="large"
        loading={busy}
        disabled={!signature || !paid || !agreed || busy}
        onPress={onSignComplete}
      />
      <HelpRow question="What’s the Bill of Sale for?">
        It’s required that both the buyer and seller sign the Bill of Sale in order to maintain a legal record
        of the transaction in the case that anything goes wrong during the process. More information on the
        Bill of Sale can be found on <FaqLink />
      </HelpRow>
    </View>
  );
}

/** What a side agrees to with its signature. */
function agreementOf({ order, car, sellerData, isSeller }: HandoverPanelProps) {
  const title = carTitle(car?.attributes);
  if (isSeller)
    return `I agree to sell my ${title} to ${nameOrPhone(order, order.phone)} for ₹${order.carAmount}`;
  return `I agree to buy ${title} from ${nameOrPhone(sellerData, sellerData?.number)} for ₹${totalsOf(order).totalAmount}`;
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  checkbox: { padding: 0 },
  agreement: { ...Texts.text, color: Colors.darkText },
});
