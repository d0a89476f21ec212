import { useState } from 'react';
import { Text, View } from 'react-native';

import { errorText } from '@/api/errors';
import { isRefusal } from '@/api/lostAnswer';
import { AADHAAR_CARD } from '@/assets';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { UIOutlineButton } from '@/components/buttons/UIOutlineButton';
import { CustomInput } from '@/components/fields/CustomInput';
import { FieldError } from '@/components/fields/Field';
import { ResendCode } from '@/components/fields/ResendCode';
import { Image } from '@/components/media/Image';
import { logEvent, ScreenNames } from '@/shell/analytics';

import type { IdentityCheck } from '../useIdentityCheck';
import { styles } from './steps.styles';

const log = (event: string) => logEvent(event, ScreenNames.OTP_VALIDATE_SCREEN);

export function OtpValidate({ check }: { check: IdentityCheck }) {
  const [message, setMessage] = useState('');
  /** Names a code whose answer got lost: it may be used up, however right it was, and another can be had at once. */
  const [usedCode, setUsedCode] = useState<string>();

  const resend = async () => {
    try {
      await check.resendCode();
      log('aadhaar_otp_generate_click');
    } catch (error) {
      setMessage(errorText(error, 'error'));
    }
    log('resend_otp_mobile_click');
  };
  const confirm = async () => {
    await check.confirmCode().catch((error: unknown) => {
      if (!isRefusal(error)) setUsedCode(check.decentroTxnId);
      throw error;
    });
    log('aadhaar_otp_validate_click');
  };
  const next = () => {
    if (check.aadhaarOtp === '') setMessage('Please enter otp');
    else check.run(confirm, setMessage);
  };

  return (
    <View style={styles.step}>
      <Text role="heading" style={styles.heading}>
        Enter Otp
      </Text>
      <Image source={AADHAAR_CARD} style={styles.card} contentFit="contain" />
      <View>
        <CustomInput
          placeholder="Enter Otp Number"
          keyboardType="number-pad"
          autoComplete="one-time-code"
          maxLength={6}
          value={check.aadhaarOtp}
          error={message}
          onChangeText={(aadhaarOtp) => check.update({ aadhaarOtp })}
          onSubmitEditing={next}
        />
        <FieldError text={message} />
      </View>
      <ResendCode
        key={check.decentroTxnId}
        seconds={usedCode === check.decentroTxnId ? 0 : undefined}
        onResend={resend}
      />
      <ButtonPair>
        <UIOutlineButton text="Back" size="large" onPress={() => check.update({ currentPosition: 0 })} />
        <UIButton text="Next" type="secondary" loading={check.busy} size="large" onPress={next} />
      </ButtonPair>
    </View>
  );
}
