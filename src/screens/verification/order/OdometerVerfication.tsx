import Ionicons from '@expo/vector-icons/Ionicons';
import { View } from 'react-native';

import type { CarListing } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { UITextInput } from '@/components/fields/UITextInput';
import { SignatureBlock } from '@/screens/orders/SignatureBlock';
import { FaqLink } from '@/components/page/InfoText';
import { Colors } from '@/theme';

import { HelpRow } from './HelpRow';
import { odometerMessage } from './odometerMessage';
import { styles } from './order.styles';
import { RenderBuyerVerification, type BuyerPanelProps } from './RenderBuyerVerification';

interface OdometerVerficationProps extends BuyerPanelProps {
  isSeller: boolean;
  car?: CarListing;
  finalOdometer: string;
  setfinalOdometer: (reading: string) => void;
  finalOdometerError: string;
  setfinalOdometerError: (message: string) => void;
  /** A PNG as a data address. */
  signatureData?: string | null;
  setSignatureData: (image: string) => void;
  setscrollEnabled: (enabled: boolean) => void;
  odometerLoading: boolean;
  onOdometerComplete: () => void;
  backStep: () => void;
}

/** An order's third step: the seller reports the mileage at the handover and signs for it. */
export function OdometerVerfication(props: OdometerVerficationProps) {
  const { isSeller, car, finalOdometer, signatureData, odometerLoading, ScrollViewRef } = props;
  if (!isSeller) return <RenderBuyerVerification ScrollViewRef={ScrollViewRef} />;

  const range = car?.attributes?.odometerRange;
  return (
    <View style={styles.panel}>
      <UITextInput
        labelText="Expected Range:"
        labelDetail={range && `${range.min ?? ''} miles - ${range.max ?? ''} mi`}
        labelStyles={styles.label}
        containerStyle={styles.reading}
        icon={<Ionicons name="speedometer-outline" size={22} color={Colors.black} style={styles.icon} />}
        placeholder="Enter Current Mileage"
        keyboardType="number-pad"
        value={finalOdometer}
        errorText={props.finalOdometerError}
        onChangeText={(text) => {
          props.setfinalOdometerError(odometerMessage(text, range));
          props.setfinalOdometer(text);
        }}
      />
      <SignatureBlock
        signature={signatureData}
        disabled={odometerLoading}
        onChange={props.setSignatureData}
        onSigning={(signing) => props.setscrollEnabled(!signing)}
      />
      <View style={styles.buttons}>
        <View style={styles.back}>
          <UIButton
            text="Back"
            size="large"
            disabled={odometerLoading}
            containerStyle={styles.backButton}
            onPress={props.backStep}
          />
        </View>
        <View style={styles.confirm}>
          <UIButton
            text="Confirm Odometer"
            type="secondary"
            size="large"
            loading={odometerLoading}
            disabled={!signatureData || finalOdometer === '' || odometerLoading}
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
