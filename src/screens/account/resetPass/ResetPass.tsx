import { useState } from 'react';

import { errorText, required } from '@/api/errors';
import { text } from '@/api/fields';
import { sendOnce } from '@/api/lostAnswer';
import { publicApi } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { Field } from '@/components/fields/Field';
import { PasswordField } from '@/components/fields/PasswordField';
import { logEvent, ScreenNames, useRegisterScreen } from '@/shell/analytics';
import type { ScreenProps } from '@/shell/routeParams';
import { askToken } from '@/store/user';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { checkAll, useField } from '@/utils/useField';

import { passwordReset } from '../formRules';
import { backToPhoneSignIn } from '../signIn/afterSignIn';
import { SignInPage } from '../signIn/SignInPage';
import { styles } from '../signIn/SignInPage.styles';

/** Sets a new password with the code from the e-mail. */
export function ResetPass({ route }: ScreenProps<'ResetPass'>) {
  useRegisterScreen(ScreenNames.RESET_PASSWORD_SCREEN);
  const { email } = route.params;
  const [otpId, setOtpId] = useState(route.params.otp_id);
  const code = useField(passwordReset.code);
  const password = useField(passwordReset.password);
  const confirmation = useField(passwordReset.confirmation(password.value));

  const reset = useAction(
    async () => {
      const body = { otp_id: otpId, password: password.value, code: code.value, email };
      await sendOnce<unknown>(
        ['auth/reset', email],
        () => publicApi.post('auth/reset', body),
        () => askToken(email, password.value),
      );
      successToast('Password has been reset.');
      logEvent('reset_password', ScreenNames.RESET_PASSWORD_SCREEN, { email });
    },
    (error) => errorToast(errorText(error, 'Error')),
    backToPhoneSignIn,
  );
  const onSubmit = () => {
    if (checkAll(code, password, confirmation)) reset.run();
  };
  const resend = useAction(
    async () => {
      const { Item } = await publicApi.post('auth/forgot', { email });
      setOtpId(required(text(Item)));
      successToast('Successfully sent code');
    },
    () => errorToast("Couldn't send code"),
  );

  return (
    <SignInPage
      title="Reset Password"
      elsewhere={{ question: 'Remember your password?', link: 'Sign In', onPress: backToPhoneSignIn }}
      isShowLogo={false}
    >
      <Field
        field={code}
        placeholder="XXX XXX"
        label="Code"
        keyboardType="numeric"
        autoComplete="one-time-code"
      />
      <PasswordField field={password} placeholder="Password" />
      <PasswordField field={confirmation} placeholder="Confirm Password" onSubmitEditing={onSubmit} />
      <UIButton
        text="Reset Password"
        type="secondary"
        loading={reset.busy}
        size="large"
        containerStyle={styles.first}
        onPress={onSubmit}
      />
      <UIButton
        text="Resend Verification Code"
        type="outline"
        loading={resend.busy}
        size="large"
        containerStyle={styles.next}
        onPress={() => resend.run()}
      />
    </SignInPage>
  );
}
