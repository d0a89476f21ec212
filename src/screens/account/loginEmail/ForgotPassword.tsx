import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, Text } from 'react-native';

import { errorText, required } from '@/api/errors';
import { text } from '@/api/fields';
import { publicApi } from '@/api/request';
import { FORGOT_PASSWORD_IMAGE } from '@/assets';
import { Field } from '@/components/fields/Field';
import { Image } from '@/components/media/Image';
import { FormDialog } from '@/components/overlays/FormDialog';
import { logEvent, ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useField } from '@/utils/useField';

import { forgottenPassword } from '../formRules';
import { styles as pageStyles } from '../signIn/SignInPage.styles';

interface ForgotPasswordProps {
  visible: boolean;
  onClose: () => void;
}

/** Sends a code by e-mail and goes on to where it is typed. */
export function ForgotPassword({ visible, onClose }: ForgotPasswordProps) {
  const email = useField(forgottenPassword.email);
  const { isFocused } = useNavigation();
  /** No longer, once the user has backed out. */
  const awaited = useRef(false);
  useRegisterScreen(ScreenNames.FORGOT_PASSWORD_SCREEN);

  const send = useAction(
    async () => {
      const address = email.value;
      const { Item } = await publicApi.post('auth/forgot', { email: address });
      const otp_id = required(text(Item));
      if (!awaited.current || !isFocused()) return;
      onClose();
      navigate('ResetPass', { otp_id, email: address });
      successToast('Reset Code Has Been Sent To Your Mail');
      logEvent('forgot_password', ScreenNames.FORGOT_PASSWORD_SCREEN, { email: address });
    },
    (error) => errorToast(errorText(error, 'Error')),
  );
  const onSubmit = () => {
    awaited.current = true;
    if (email.check()) send.run();
  };
  const cancel = () => {
    awaited.current = false;
    onClose();
  };

  if (!visible) return null;
  return (
    <FormDialog title="Forgot Password" action="Send" busy={send.busy} onSubmit={onSubmit} onCancel={cancel}>
      <Image source={FORGOT_PASSWORD_IMAGE} style={styles.picture} contentFit="contain" />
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
    </FormDialog>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: 140 } });
