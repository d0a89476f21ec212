import Ionicons from '@expo/vector-icons/Ionicons';
import { Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { DigitsField } from '@/components/fields/DigitsField';
import { SignatureBlock } from '@/kits/orders/SignatureBlock';
import { codeMessage } from '@/kits/orders/messages';
import { Colors } from '@/theme';

import { CallToConfirm } from './CallToConfirm';
import { WhatForCode, WhatForSignature } from './codeHelp';
import { HandedOver } from './HandedOver';
import { styles } from './Pickup.styles';
import type { HandoverPanelProps } from './useHandover';

/** The handover itself: a code shows that both are there, and the buyer signs for the car on the seller's phone. */
export function Otp(props: HandoverPanelProps) {
  switch (props.view) {
    case 'codeEntry':
      return <OtpVerify {...props} />;
    case 'confirmation':
      return <ConfirmationEntry {...props} />;
    case 'callToCome':
    case 'call':
      return <CallToConfirm due={props.view === 'call'} />;
    case 'completed':
      return <HandedOver isSeller={props.isSeller} />;
    default:
      return <CodeGenerateForSeller {...props} />;
  }
}

const SHOW_CODE =
  'It’s time for you to pickup the vehicle! Once the seller arrives, they will generate a Verification Code that only you can see:';

const CodeGenerateForSeller = ({ isSeller, busy, generatePickupOTP }: HandoverPanelProps) => (
  <View style={styles.panel}>
    <Text style={styles.text}>
      {isSeller
        ? 'It’s time for the buyer to pickup your vehicle! Once they arrive, use the button below to generate a Verification Code that only the buyer can see.'
        : SHOW_CODE}
    </Text>
    {isSeller ? (
      <UIButton
        text="Generate Verification Code"
        type="secondary"
        size="large"
        loading={busy}
        onPress={generatePickupOTP}
      />
    ) : (
      <UIButton text="Waiting on Seller to Generate Code" type="outline" size="large" disabled />
    )}
    <WhatForSignature />
  </View>
);

const codeField = {
  labelText: 'Verification Code:',
  labelStyles: styles.label,
  containerStyle: styles.field,
  icon: <Ionicons name="speedometer-outline" size={22} color={Colors.black} style={styles.icon} />,
};

function OtpVerify({ order, isSeller, entries, change, busy, onVerifyOTP }: HandoverPanelProps) {
  const { scheduleOTP, scheduleOTPError } = entries;
  return (
    <View style={styles.panel}>
      <Text style={styles.text}>
        {isSeller
          ? 'The verification code has been generated! Ask the buyer to show it to you and then enter it below to verify it.'
          : SHOW_CODE}
      </Text>
      {isSeller ? (
        <>
          <DigitsField
            {...codeField}
            placeholder="Enter Code"
            maxLength={6}
            value={scheduleOTP}
            errorText={scheduleOTPError}
            onChangeText={(text) => change({ scheduleOTP: text, scheduleOTPError: codeMessage(text) })}
          />
          <UIButton
            text="Verify Code"
            type="secondary"
            size="large"
            loading={busy}
            disabled={scheduleOTP === '' || scheduleOTPError !== '' || busy}
            onPress={onVerifyOTP}
          />
        </>
      ) : (
        <DigitsField
          {...codeField}
          inputStyle={styles.code}
          editable={false}
          value={String(order.pickupData?.otp ?? '')}
        />
      )}
      <WhatForCode />
    </View>
  );
}

const ConfirmationEntry = (props: HandoverPanelProps) => {
  const { entries, change, busy, onScheduleSign, setscrollEnabled } = props;
  const { confirmationSignData } = entries;
  return (
    <View style={styles.panel}>
      <Text style={styles.text}>
        Your Verification Code has been verified successfully! Now hand your phone over to the buyer so they
        can sign the pickup confirmation:
      </Text>
      <SignatureBlock
        signature={confirmationSignData}
        disabled={busy}
        onChange={(drawing) => change({ confirmationSignData: drawing })}
        onSigning={(signing) => setscrollEnabled(!signing)}
      />
      <UIButton
        text="Confirm Pickup"
        type="secondary"
        size="large"
        loading={busy}
        disabled={!confirmationSignData || busy}
        onPress={onScheduleSign}
      />
      <WhatForCode />
    </View>
  );
};
