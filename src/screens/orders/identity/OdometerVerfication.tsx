/*
 * Draws the mileage step of an order. The buyer gets only a waiting message, while the seller gets
 * a field for the reading, a block for the signature, Back and Confirm buttons and a help text. It
 * keeps no state of its own: the reading, the signature and the busy flag come in as props from
 * useOdometer, and what the seller types, signs or presses goes back through the callbacks beside
 * them.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { DigitsField } from '@/components/fields/DigitsField';
import { FaqLink } from '@/components/page/InfoText';
import { SignatureBlock } from '@/kits/orders/SignatureBlock';
import { Colors } from '@/theme';

import type { HandoverPanelProps } from '../handover/useHandover';
import { HelpRow } from './HelpRow';
import { styles } from './order.styles';
import { RenderBuyerVerification } from './RenderBuyerVerification';
import type { useOdometer } from './useOdometer';

/**
 * Taken from the return type of useOdometer, so a value added to or dropped from that hook changes
 * these props with it.
 */
type OdometerVerficationProps = ReturnType<typeof useOdometer> &
  Pick<HandoverPanelProps, 'isSeller' | 'car' | 'backStep' | 'setscrollEnabled' | 'seePaymentStatus'>;

/** An order's third step: the seller reports the mileage at the handover and signs for it. */
export function OdometerVerfication(props: OdometerVerficationProps) {
  const { isSeller, car, reading, signature, setSignature, busy, seePaymentStatus } = props;
  // The buyer leaves here, so nothing below needs to ask which side is looking.
  if (!isSeller) return <RenderBuyerVerification seePaymentStatus={seePaymentStatus} />;

  // A car without a range gives undefined, and the field then has no detail beside its label. The
  // button below doesn't look at the range: with a signature, 999 against a minimum of 1000 can
  // still be pressed, and onOdometerComplete does the checking.
  const range = car?.attributes?.odometerRange;
  return (
    <View style={styles.panel}>
      <DigitsField
        labelText="Expected Range:"
        labelDetail={range && `${range.min ?? ''} km - ${range.max ?? ''} km`}
        labelStyles={styles.label}
        containerStyle={styles.reading}
        icon={<Ionicons name="speedometer-outline" size={22} color={Colors.black} style={styles.icon} />}
        placeholder="Enter Current Mileage"
        {...reading}
      />
      <SignatureBlock
        signature={signature}
        disabled={busy}
        onChange={setSignature}
        onSigning={(signing) => props.setscrollEnabled(!signing)}
      />
      <View style={styles.buttons}>
        <View style={styles.back}>
          <UIButton
            text="Back"
            size="large"
            disabled={busy}
            containerStyle={styles.backButton}
            onPress={props.backStep}
          />
        </View>
        <View style={styles.confirm}>
          <UIButton
            text="Confirm Odometer"
            type="secondary"
            size="large"
            loading={busy}
            disabled={!signature || reading.value === '' || busy}
            onPress={props.onOdometerComplete}
          />
        </View>
      </View>
      <HelpRow question="Why do I have to report the odometer again?">
        If the current mileage that you enter falls outside of the expected range that you specified in the
        listing process, then the buyer will be given the option to renegotiate the sale price of the vehicle.
        More information on reporting your odometer can be found on <FaqLink />
      </HelpRow>
    </View>
  );
}
