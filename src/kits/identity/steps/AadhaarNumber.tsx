import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { AADHAAR_CARD } from '@/assets';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { UIOutlineButton } from '@/components/buttons/UIOutlineButton';
import { CustomInput } from '@/components/fields/CustomInput';
import { FieldError } from '@/components/fields/Field';
import { Image } from '@/components/media/Image';
import { logEvent, ScreenNames } from '@/shell/analytics';

import { sentNumberMessage, typedNumberMessage } from '../numberMessage';
import { canSkipCheck, type CommonConfig } from '../useConfig';
import type { IdentityCheck } from '../useIdentityCheck';
import { styles } from './steps.styles';

export interface AadhaarNumberProps {
  check: IdentityCheck;
  /** For hosts that go on without the check where `config` allows it. In others the step leads back instead. */
  setSkipVerification?: () => void;
  config?: CommonConfig;
}

const log = (event: string) => logEvent(event, ScreenNames.AADHAAR_SCREEN);

export function AadhaarNumber({ check, setSkipVerification, config }: AadhaarNumberProps) {
  const navigation = useNavigation();
  const [message, setMessage] = useState('');

  const sendCode = async () => {
    await check.sendCode();
    log('generate_otp_mobile_click');
  };
  const next = () => {
    const wrong = sentNumberMessage(check.aadhaarNumber);
    if (wrong) setMessage(wrong);
    else check.run(sendCode, setMessage);
  };
  const cancel = () => {
    navigation.goBack();
    log('cancel_aadhar_click');
  };

  const second = setSkipVerification
    ? canSkipCheck(config) && { text: 'Skip', onPress: setSkipVerification }
    : { text: 'Cancel', onPress: cancel };
  return (
    <View style={styles.step}>
      <Text role="heading" style={styles.heading}>
        Enter Your Aadhaar Card Number
      </Text>
      <View>
        <CustomInput
          placeholder="Enter Aadhaar Number"
          keyboardType="number-pad"
          maxLength={12}
          value={check.aadhaarNumber}
          error={message}
          onChangeText={(text) => {
            setMessage(typedNumberMessage(text));
            check.update({ aadhaarNumber: text });
          }}
          onSubmitEditing={next}
        />
        <FieldError text={message} />
      </View>
      <ButtonPair>
        <UIButton
          text={setSkipVerification ? 'Verify' : 'Next'}
          type="secondary"
          loading={check.busy}
          size="large"
          onPress={next}
        />
        {second && <UIOutlineButton {...second} disabled={check.busy} size="large" />}
      </ButtonPair>
      <Image source={AADHAAR_CARD} style={styles.card} contentFit="contain" />
    </View>
  );
}
