import { useState } from 'react';
import { Text } from 'react-native';

import { required } from '@/api/errors';
import { flag, text } from '@/api/fields';
import { publicApi } from '@/api/request';
import { TextLink } from '@/components/buttons/TextLink';
import { UIButton } from '@/components/buttons/UIButton';
import { Field } from '@/components/fields/Field';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import type { ScreenProps } from '@/shell/routeParams';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useField } from '@/utils/useField';

import { phoneSignIn } from '../formRules';
import { CodeForm } from '../signIn/CodeForm';
import { PrivacyLink, TermsLink } from '../signIn/LegalLinks';
import { logSignIn } from '../signIn/logSignIn';
import type { NewRole } from '../signIn/RoleSegments';
import { SignInPage } from '../signIn/SignInPage';
import { styles } from '../signIn/SignInPage.styles';
import { useSignIn } from '../signIn/useSignIn';

/** Signs in by a code sent to the phone. A number without an account gets one by the same two steps. */
export function Login({ route }: ScreenProps<'Login'>) {
  useRegisterScreen(ScreenNames.LOGIN_SCREEN);
  const { onBack } = route.params;
  const { signIn, busy: loading } = useSignIn(onBack);
  const phone = useField(phoneSignIn.phone);
  const dealerName = useField(phoneSignIn.dealerName);
  const [sent, setSent] = useState<{ otpId: string; userExists: boolean }>();

  const code = useAction(
    async () => {
      const body = { phone: phone.value, type: 'otp' };
      const reply = await publicApi.post('auth/login', body);
      setSent({ otpId: required(text(reply.otpId)), userExists: flag(reply.userExists) === true });
      logSignIn('generate_otp_mobile_click', { phone: phone.value });
    },
    () => errorToast("Couldn't login"),
  );
  const busy = loading || code.busy;
  const requestCode = () => {
    if (!loading && phone.check()) code.run();
  };
  const confirm = (otpId: string, typedCode: string, role: NewRole, onLostAnswer: () => void) => {
    const answer = { otpId, code: typedCode, role, dealerName: dealerName.value };
    const startTab = role === 'dealer' ? 'MyVehiclesStack' : 'Home';
    signIn({ type: 'mobile', ...answer }, { startTab, onLostAnswer });
    logSignIn('login_otp_mobile_click', { phone: phone.value });
  };

  return (
    <SignInPage
      title={sent?.userExists === false ? 'Sign Up' : 'Sign In'}
      below={
        <Text style={[styles.text, styles.centred]}>
          Do you need any Help?{' '}
          <TextLink
            onPress={() => {
              navigate('Help');
              logSignIn('need_help_mobile_click');
            }}
          >
            Click Here
          </TextLink>
        </Text>
      }
    >
      {sent ? (
        <CodeForm
          {...sent}
          dealerName={dealerName}
          busy={busy}
          onConfirm={(...answer) => confirm(sent.otpId, ...answer)}
          onResend={() => {
            requestCode();
            logSignIn('resend_otp_mobile_click');
          }}
          onCancel={() => {
            setSent(undefined);
            phone.reset();
          }}
        />
      ) : (
        <>
          <Field
            field={phone}
            placeholder="Phone Number"
            keyboardType="number-pad"
            autoComplete="tel"
            maxLength={20}
            onSubmitEditing={requestCode}
          />
          <UIButton
            text="Get OTP"
            type="secondary"
            loading={busy}
            size="large"
            containerStyle={styles.first}
            onPress={requestCode}
          />
        </>
      )}
      <UIButton
        text="More Sign In Options"
        type="outline"
        disabled={loading}
        size="large"
        containerStyle={styles.next}
        onPress={() => {
          navigate('LoginEmail', { onBack });
          logSignIn('more_sign_in_options_mobile_click');
        }}
      />
      {!sent && (
        <Text style={[styles.text, styles.centred, styles.first]}>
          By logging in,you agree to our <TermsLink />,{' '}
          <PrivacyLink onPress={() => logSignIn('privacy_policy_mobile_click')} /> and SMS notifications.
        </Text>
      )}
    </SignInPage>
  );
}
