import { useState } from 'react';
import { Text } from 'react-native';

import { SELFIE_IMAGE } from '@/assets';
import { UIButtonStyles } from '@/components/buttons/UIButton.styles';
import { Image } from '@/components/media/Image';
import { typedNumberMessage } from '@/kits/identity/numberMessage';
import { useIdentityCheck } from '@/kits/identity/useIdentityCheck';
import { errorToast, successToast } from '@/utils/toasts';

import { CheckCard, FieldCard } from './CheckCard';

export interface IdentityCardsProps {
  verified: boolean;
  /** Called with true after a match. */
  setVerified: (verified: boolean) => void;
}

/** The whole check in three cards, which open one after another. */
export function IdentityCards({ verified = false, setVerified }: Partial<IdentityCardsProps>) {
  const check = useIdentityCheck(() => setVerified?.(true));
  const { currentPosition, aadhaarNumber, aadhaarOtp, photo, busy } = check;
  const [numberMessage, setNumberMessage] = useState('');
  const [otpMessage, setOtpMessage] = useState('');

  const sendNumber = () => {
    const wrong = typedNumberMessage(aadhaarNumber);
    if (wrong) setNumberMessage(wrong);
    else check.run(check.sendCode, setNumberMessage);
  };
  const confirmCode = () =>
    check.run(check.confirmCode, (message) => {
      check.update({ aadhaarOtp: '' });
      setOtpMessage(message);
    });
  const verifySelfie = (selfie: { uri: string; type: string }) =>
    check.run(
      async () => {
        await check.matchSelfie(selfie);
        successToast('Success');
      },
      (message) => errorToast('error', message),
    );

  return (
    <>
      <FieldCard
        placeholder="Enter Aadhaar Number"
        maxLength={12}
        value={aadhaarNumber}
        message={numberMessage}
        current={currentPosition === 0}
        busy={busy}
        action="Next"
        onChangeText={(text) => {
          setNumberMessage(typedNumberMessage(text));
          check.update({ aadhaarNumber: text });
        }}
        onPress={sendNumber}
      />
      <FieldCard
        placeholder="Enter Otp"
        maxLength={6}
        value={aadhaarOtp}
        message={otpMessage}
        current={currentPosition === 1}
        busy={busy}
        action="Verify Otp"
        onChangeText={(text) => check.update({ aadhaarOtp: text })}
        onPress={confirmCode}
      />
      <CheckCard
        current={currentPosition === 2 && !verified}
        busy={busy}
        action={photo ? 'Verify Selfie' : 'Upload Selfie'}
        onPress={() => (photo ? verifySelfie(photo) : check.takeSelfie(errorToast))}
      >
        <Image source={SELFIE_IMAGE} style={UIButtonStyles.selfieImg} contentFit="contain" />
        <Text style={UIButtonStyles.imgText}>
          Please upload a selfie with your aadhaar card and your face clearly visible
        </Text>
      </CheckCard>
    </>
  );
}
