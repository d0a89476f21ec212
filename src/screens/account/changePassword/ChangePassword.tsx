import { errorText } from '@/api/errors';
import { sendOnce } from '@/api/lostAnswer';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { PasswordField } from '@/components/fields/PasswordField';
import { FormSection } from '@/components/page/Section';
import { logEvent, ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import { useStore } from '@/store';
import { askToken } from '@/store/user';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { checkAll, useField } from '@/utils/useField';

import { passwordChange } from '../formRules';

type TextField = ReturnType<typeof useField>;

/** Types into one of two fields that must agree, which settles the message of the other as well. */
const typeInto = (field: TextField, other: TextField) => (text: string) => {
  field.input.onChangeText(text);
  if (text === '' || other.value === '') return;
  if (text === other.value) other.setError('');
  else field.setError((own) => own || 'Passwords do not match');
};

export function ChangePassword() {
  useRegisterScreen(ScreenNames.GENERAL_CHANGE_PASSWORD);
  const email = useStore(({ user }) => user.user?.email) ?? '';
  const current = useField(passwordChange.current);
  const password = useField(passwordChange.password);
  const confirmation = useField(passwordChange.confirmation(password.value));
  const fields = [current, password, confirmation];

  const change = useAction(
    async () => {
      await sendOnce<unknown>(
        'user/pass',
        () => api.post('user/pass', { old_password: current.value, password: password.value }),
        () => askToken(email, password.value),
      );
      logEvent('change_password', ScreenNames.GENERAL_CHANGE_PASSWORD);
      successToast('Password Successfully Changed');
      fields.forEach((field) => field.reset());
    },
    (error) => errorToast(errorText(error, 'Error')),
  );
  const changePassword = () => {
    if (checkAll(...fields)) change.run();
  };

  return (
    <Page title="Change Password" from="Account" showNotifications={false}>
      <FormSection title="Password">
        <PasswordField field={current} placeholder="Enter Current Password" autoComplete="current-password" />
        <PasswordField
          field={password}
          placeholder="Enter New Password"
          onChangeText={typeInto(password, confirmation)}
        />
        <PasswordField
          field={confirmation}
          placeholder="Confirm New Password"
          onChangeText={typeInto(confirmation, password)}
          onSubmitEditing={changePassword}
        />
      </FormSection>
      <UIButton
        text="Change Password"
        type="secondary"
        loading={change.busy}
        size="large"
        onPress={changePassword}
      />
    </Page>
  );
}
