import { useState } from 'react';
import { Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { Field } from '@/components/fields/Field';
import { PasswordField } from '@/components/fields/PasswordField';
import { UICheckbox } from '@/components/fields/UICheckbox';
import { logEvent, ScreenNames, useRegisterScreen } from '@/shell/analytics';
import type { ScreenProps } from '@/shell/routeParams';
import { store, useStore, useStoreDispatch } from '@/store';
import { isSigningIn, signupRequest } from '@/store/user';
import { errorToast } from '@/utils/toasts';
import { checkAll, useField } from '@/utils/useField';
import { useForm } from '@/utils/useForm';

import { backToPhoneSignIn, openStartTab } from '../signIn/afterSignIn';
import { signUp } from '../formRules';
import { PrivacyLink, TermsLink } from '../signIn/LegalLinks';
import { RoleSegments, type NewRole } from '../signIn/RoleSegments';
import { SignInPage } from '../signIn/SignInPage';
import { styles } from '../signIn/SignInPage.styles';
import { usePushToken } from '../signIn/usePushToken';

/** Creates an account with an e-mail address and a password, and signs the new user in. */
export function Signup({ route, navigation }: ScreenProps<'Signup'>) {
  useRegisterScreen(ScreenNames.SIGNUP_SCREEN);
  const { onBack } = route.params;
  const dispatch = useStoreDispatch();
  const deviceTokens = usePushToken();
  const loading = useStore(isSigningIn);
  const [role, setRole] = useState<NewRole>('user');
  const kind = role === 'dealer' ? 'Dealer' : 'Service';
  const form = useForm({
    businessName: role === 'user' ? {} : signUp.businessName(kind),
    email: signUp.email,
    phone: signUp.phone,
    password: signUp.password,
  });
  const { businessName, email, phone, password } = form.fields;
  const confirmation = useField(signUp.confirmation(password.value));
  const [termsAccepted, setTermsAccepted] = useState(false);
  const [smsWanted, setSmsWanted] = useState(false);

  const chooseRole = (chosen: NewRole) => {
    setRole(chosen);
    businessName.setError('');
  };
  const signup = () => {
    if (isSigningIn(store.getState()) || !checkAll(form, confirmation)) return;
    if (!termsAccepted) return errorToast('Please accept our terms and conditions to sign up');

    const contact = { type: 'auth', email: email.value, number: phone.value } as const;
    const dealerName = role === 'user' ? undefined : businessName.value;
    const signedUp = () => {
      if (!onBack && navigation.isFocused()) openStartTab('Browse');
    };
    dispatch(
      signupRequest({ ...contact, password: password.value, role, dealerName, deviceTokens }, signedUp),
    );
    logEvent('sign_up', ScreenNames.SIGNUP_SCREEN, contact);
  };

  return (
    <SignInPage
      title="Create an account"
      elsewhere={{ question: 'Already have an account?', link: 'Sign In', onPress: backToPhoneSignIn }}
    >
      <View style={styles.next}>
        <RoleSegments role={role} onChange={chooseRole} />
      </View>
      {role !== 'user' && <Field field={businessName} placeholder={`${kind} Name*`} maxLength={50} />}
      <Field
        field={email}
        placeholder="Email Address*"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        maxLength={50}
      />
      <Field
        field={phone}
        placeholder="Phone Number*"
        keyboardType="number-pad"
        autoComplete="tel"
        maxLength={50}
      />
      <PasswordField field={password} placeholder="Password*" maxLength={20} />
      <PasswordField
        field={confirmation}
        placeholder="Confirm Password*"
        maxLength={50}
        onSubmitEditing={signup}
      />
      <View style={[styles.consent, styles.next]}>
        <UICheckbox
          aria-label="Agree to the terms"
          checked={termsAccepted}
          containerStyle={styles.box}
          onPress={() => setTermsAccepted(!termsAccepted)}
        />
        <Text style={[styles.text, styles.consentText]}>
          By checking this box you agree to our <TermsLink /> and <PrivacyLink />
        </Text>
      </View>
      <UICheckbox
        title="Check this box to opt in to SMS notifications. Standard carrier rates may apply."
        checked={smsWanted}
        containerStyle={[styles.consent, styles.box]}
        titleStyle={[styles.text, styles.consentText]}
        onPress={() => setSmsWanted(!smsWanted)}
      />
      <UIButton
        text="Create Account"
        type="secondary"
        loading={loading}
        size="large"
        containerStyle={styles.first}
        onPress={signup}
      />
    </SignInPage>
  );
}
