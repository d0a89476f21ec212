import Ionicons from '@expo/vector-icons/Ionicons';
import { Text, View } from 'react-native';

import { CALL_IMAGE, HANDED_OVER_IMAGE } from '@/assets';
import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { api } from '@/api/request';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { DigitsField } from '@/components/fields/DigitsField';
import { errorToast, successToast } from '@/components/overlays/toasts';
import { FaqLink } from '@/components/page/InfoText';
import { URL_FAQ } from '@/config';
import { openLink } from '@/platform/openLink';
import { openLiveChat } from '@/shell/navigation';
import { useStore } from '@/store';
import { Colors } from '@/theme';
import { useAction } from '@/utils/useAction';
import { SignatureBlock } from '@/kits/orders/SignatureBlock';
import { codeMessage } from '@/kits/orders/messages';

import { HelpRow } from '../identity/HelpRow';
import { styles } from './Pickup.styles';
import { StepMessage } from './StepMessage';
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

/** The operator's team asks both sides whether the car has changed hands; `due` once the buyer has signed for it. */
function CallToConfirm({ due }: { due: boolean }) {
  const phoneNumber = useStore((state) => state.user.user?.number);
  const call = useAction(
    async () => {
      await api.get('whatsapp/callback', { phoneNumber, language: 'Hindi', message: '' });
      successToast('Thank you We will get back to you soon');
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  return (
    <View style={styles.panel}>
      <StepMessage
        picture={CALL_IMAGE}
        text="Sit tight while a member from the vantrel Team gives both you and the buyer a call to confirm that pickup has taken place! If you don’t receive a call in the next 5 minutes, use the button below to request a call."
      >
        <UIButton
          text="Request Call"
          type="secondary"
          size="large"
          loading={call.busy}
          disabled={!due || call.busy}
          onPress={() => call.run()}
        />
      </StepMessage>
      <WhatForSignature />
    </View>
  );
}

const HandedOver = ({ isSeller }: Pick<HandoverPanelProps, 'isSeller'>) => (
  <StepMessage
    picture={HANDED_OVER_IMAGE}
    text={
      isSeller
        ? 'Congratulations, you’ve successfully sold your vehicle and handed off the keys to the buyer! Thanks for choosing vantrel to sell your vehicle. How was the experience? Tell us about it:'
        : 'Congratulations, you’ve successfully bought a new vehicle and picked it up from the seller! Thanks for choosing vantrel to buy your vehicle. How was the experience? Tell us about it, and read our FAQs for more information on Vehicle Registration in your state: '
    }
  >
    <ButtonPair>
      {!isSeller && <UIButton text="FAQ" type="outline" size="large" onPress={() => openLink(URL_FAQ)} />}
      <UIButton text="Give Feedback" type="secondary" size="large" onPress={openLiveChat} />
    </ButtonPair>
  </StepMessage>
);

const WhatForSignature = () => (
  <HelpRow question="What’s this code for?">
    It’s required that the buyer signs the pickup confirmation. This is so that both parties are protected in
    the case that anything goes wrong during the process. More information on the pickup process can be found
    on <FaqLink />
  </HelpRow>
);

const WhatForCode = () => (
  <HelpRow question="What’s this code for?">
    It’s required that the buyer shows the seller the Verification Code that was generated. This is so that
    both parties can be certain they are who they say they are. More information on the pickup process can be
    found on <FaqLink />
  </HelpRow>
);
