import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import { label, text } from '@/api/fields';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { DigitsField } from '@/components/fields/DigitsField';
import { codeMessage } from '@/kits/orders/messages';
import { SignatureBlock } from '@/kits/orders/SignatureBlock';
import { Colors } from '@/theme';
import { useField } from '@/utils/useField';

import { CallToConfirm } from './CallToConfirm';
import { WhatForCode, WhatForSignature } from './codeHelp';
import { HandedOver } from './HandedOver';
import { styles } from './Pickup.styles';
import type { HandoverPanelProps } from './useHandover';
import { useHandoverStep } from './useHandoverStep';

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

function CodeGenerateForSeller(props: HandoverPanelProps) {
  const { isSeller, order, merge } = props;
  const { run, busy, name } = useHandoverStep(props);
  const generatePickupOTP = () =>
    run({
      work: async () => {
        const { orderId: id, date } = name;
        const path = 'buy/schedule/pickup/otp';
        const { otp, status } = await api.get(path, { id, date });
        await merge({
          order: { pickupData: { ...order.pickupData, otp: label(otp) } },
          car: { status: required(text(status)) },
        });
      },
      done: 'OTP Generated',
      failed: SOMETHING_WENT_WRONG,
    });
  return (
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
}

/** The two steps of the pickup itself, both sent by the seller. */
function usePickupStep(props: HandoverPanelProps) {
  const { name, ...step } = useHandoverStep(props);
  const send = async (path: 'otp' | 'sign', fields: object) => {
    const body = { id: name.orderId, date: name.date, ...fields };
    const { status } = await api.post(`buy/schedule/pickup/${path}`, body);
    await props.merge({ car: { status: required(text(status)) } });
  };
  return { ...step, send };
}

const codeField = {
  labelText: 'Verification Code:',
  labelStyles: styles.label,
  containerStyle: styles.field,
  icon: <Ionicons name="speedometer-outline" size={22} color={Colors.black} style={styles.icon} />,
};

function OtpVerify(props: HandoverPanelProps) {
  const { order, isSeller } = props;
  const { run, busy, send } = usePickupStep(props);
  const code = useField({ typed: codeMessage });
  const onVerifyOTP = () =>
    code.check() &&
    run({
      work: () => send('otp', { otp: Number(code.value) }),
      done: 'OTP Verified',
      failed: "Couldn't verify OTP",
    });
  return (
    <View style={styles.panel}>
      <Text style={styles.text}>
        {isSeller
          ? 'The verification code has been generated! Ask the buyer to show it to you and then enter it below to verify it.'
          : SHOW_CODE}
      </Text>
      {isSeller ? (
        <>
          <DigitsField {...codeField} placeholder="Enter Code" maxLength={6} {...code.input} />
          <UIButton
            text="Verify Code"
            type="secondary"
            size="large"
            loading={busy}
            disabled={codeMessage(code.value) !== '' || busy}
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

function ConfirmationEntry(props: HandoverPanelProps) {
  const { run, busy, send, uploadSign } = usePickupStep(props);
  const [signature, setSignature] = useState('');
  const onScheduleSign = () =>
    run({
      work: async () => send('sign', { signUrl: await uploadSign('pickupSign', signature) }),
      done: 'Sign Added',
      failed: "Couldn't add sign",
    });
  return (
    <View style={styles.panel}>
      <Text style={styles.text}>
        Your Verification Code has been verified successfully! Now hand your phone over to the buyer so they
        can sign the pickup confirmation:
      </Text>
      <SignatureBlock
        signature={signature}
        disabled={busy}
        onChange={setSignature}
        onSigning={(signing) => props.setscrollEnabled(!signing)}
      />
      <UIButton
        text="Confirm Pickup"
        type="secondary"
        size="large"
        loading={busy}
        disabled={!signature || busy}
        onPress={onScheduleSign}
      />
      <WhatForCode />
    </View>
  );
}
