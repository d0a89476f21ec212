import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { UIButton } from '@/components/buttons/UIButton';
import { Field } from '@/components/fields/Field';
import { PasswordField } from '@/components/fields/PasswordField';
import { UICheckbox } from '@/components/fields/UICheckbox';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import type { ScreenProps } from '@/shell/routeParams';
import { checkAll, useField } from '@/utils/useField';

import { emailSignIn } from '../formRules';
import { backToPhoneSignIn } from '../signIn/afterSignIn';
import { logSignIn } from '../signIn/logSignIn';
import { getRemembermeData, removeRemembermeData, storeRemembermeData } from '../signIn/rememberMe';
import { SignInPage } from '../signIn/SignInPage';
import { styles } from '../signIn/SignInPage.styles';
import { useSignIn } from '../signIn/useSignIn';
import { ForgotPassword } from './ForgotPassword';

/** Signs in with a password and an e-mail address or the user ID that the operator gave out. */
export function LoginEmail({ route }: ScreenProps<'LoginEmail' | 'ForgotPass'>) {
  useRegisterScreen(ScreenNames.LOGIN_SCREEN);
  const { onBack } = route.params;
  const { signIn, busy } = useSignIn(onBack);
  const emailOrId = useField(emailSignIn.emailOrId);
  const password = useField(emailSignIn.password);
  const [remember, setRemember] = useState(false);
  const [forgotten, setForgotten] = useState(route.name === 'ForgotPass');

  const fillIn = useEffectEvent(async () => {
    const remembered = await getRemembermeData();
    if (!remembered) return;
    emailOrId.reset(remembered.email);
    password.reset(remembered.password);
  });
  useEffect(() => void fillIn(), []);

  const login = () => {
    if (!checkAll(emailOrId, password)) return;
    const typed = { email: emailOrId.value, password: password.value };
    const signedIn = () => {
      if (remember) storeRemembermeData(typed.email, typed.password);
      else removeRemembermeData();
    };
    const startTab = typed.email.includes('VTLD') ? 'MyVehiclesStack' : 'Home';
    signIn({ type: 'auth', ...typed }, { startTab, signedIn });
    logSignIn('login_with_email_mobile_click', { type: 'auth', email: typed.email });
  };

  return (
    <SignInPage
      title="Sign In"
      elsewhere={{
        question: "Don't have an account?",
        link: 'Create an account',
        onPress: () => {
          navigate('Signup', { onBack });
          logSignIn('create_account_mobile_click');
        },
      }}
    >
      <Field
        field={emailOrId}
        placeholder="Email Address/User ID"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="username"
        maxLength={50}
      />
      <PasswordField
        field={password}
        placeholder="Password"
        autoComplete="current-password"
        maxLength={50}
        onSubmitEditing={login}
      />
      <View style={styles.options}>
        <UICheckbox
          title="Remember me"
          checked={remember}
          containerStyle={styles.box}
          onPress={() => setRemember(!remember)}
        />
        <TextLink
          style={styles.forgot}
          onPress={() => {
            setForgotten(true);
            logSignIn('forgot_password_mobile_click');
          }}
        >
          Forgot Password?
        </TextLink>
      </View>
      <UIButton
        text="Sign In"
        type="secondary"
        loading={busy}
        size="large"
        containerStyle={styles.next}
        onPress={login}
      />
      <UIButton
        text="Sign In with Phone Number"
        type="outline"
        disabled={busy}
        size="large"
        containerStyle={styles.next}
        onPress={() => {
          backToPhoneSignIn();
          logSignIn('login_with_phone_mobile_click');
        }}
      />
      <ForgotPassword
        visible={forgotten}
        onClose={() => {
          setForgotten(false);
          logSignIn('forgot_password_close_mobile_click');
        }}
      />
    </SignInPage>
  );
}
