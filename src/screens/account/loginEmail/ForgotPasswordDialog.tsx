import { useEffect } from 'react';
import { Image, Text, View } from 'react-native';

import { errorText, required } from '@/api/errors';
import { publicApi } from '@/api/request';
import { FORGOT_PASSWORD_IMAGE } from '@/assets';
import { Field } from '@/components/fields/Field';
import { UIButton } from '@/components/buttons/UIButton';
import { Overlay } from '@/components/overlays/Overlay';
import { errorToast, successToast } from '@/components/overlays/toasts';
import { logEvent, registerScreen, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { useAction } from '@/utils/useAction';
import { useField } from '@/utils/useField';

import { styles } from './ForgotPasswordDialog.styles';
import { forgottenPassword } from '../formRules';
import { styles as pageStyles } from '../signIn/SignInPage.styles';

interface ForgotPasswordProps {
  visible: boolean;
  onClose: () => void;
}

/** Sends a code by e-mail and goes on to where it is typed. */
export function ForgotPassword({ visible, onClose }: ForgotPasswordProps) {
  const email = useField(forgottenPassword.email);
  useEffect(() => void registerScreen(ScreenNames.FORGOT_PASSWORD_SCREEN), []);

  const send = useAction(
    async () => {
      const address = email.value;
      const { Item } = await publicApi.post<{ Item?: string }>('auth/forgot', { email: address });
      const otp_id = required(Item);
      onClose();
      navigate('ResetPass', { otp_id, email: address });
      successToast('Reset Code Has Been Sent To Your Mail');
      logEvent('forgot_password', ScreenNames.FORGOT_PASSWORD_SCREEN, { email: address });
    },
    (error) => errorToast(errorText(error, 'Error')),
  );
  const onSubmit = () => {
    if (email.check()) send.run();
  };

  return (
    <Overlay visible={visible} onRequestClose={onClose} animationType="fade">
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <Text role="heading" style={[pageStyles.title, pageStyles.centred]}>
            Forgot Password
          </Text>
          <Image source={FORGOT_PASSWORD_IMAGE} style={styles.picture} />
          <Text style={[pageStyles.text, pageStyles.centred]}>
            {"Enter your email address and we'll send you an email with a link to reset your password."}
          </Text>
          <Field
            field={email}
            placeholder="Email Address"
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            onSubmitEditing={onSubmit}
          />
          <View style={pageStyles.buttons}>
            <UIButton
              text="Cancel"
              type="outline"
              containerStyle={[pageStyles.button, pageStyles.half]}
              onPress={onClose}
            />
            <UIButton
              text="Send"
              type="secondary"
              loading={send.busy}
              containerStyle={[pageStyles.button, pageStyles.half]}
              onPress={onSubmit}
            />
          </View>
        </View>
      </View>
    </Overlay>
  );
}
