import { useState } from 'react';
import { Text, View } from 'react-native';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { Field } from '@/components/fields/Field';
import { ResendCode } from '@/components/fields/ResendCode';
import { checkAll, useField } from '@/utils/useField';

import { phoneSignIn } from '../formRules';
import { RoleSegments, type NewRole } from './RoleSegments';
import { styles } from './SignInPage.styles';

interface CodeFormProps {
  otpId: string;
  userExists: boolean;
  dealerName: ReturnType<typeof useField>;
  busy: boolean;
  onConfirm: (code: string, role: NewRole, onLostAnswer: () => void) => void;
  onResend: () => void;
  onCancel: () => void;
}

/** Takes the code that was sent, and from a new user the kind of account. */
export function CodeForm(props: CodeFormProps) {
  const { otpId, userExists, dealerName, busy, onConfirm, onResend, onCancel } = props;
  const code = useField(phoneSignIn.code);
  const [chosenRole, setChosenRole] = useState<NewRole>('user');
  /** Names a code whose answer got lost: it may be used up, however right it was. */
  const [usedCode, setUsedCode] = useState<string>();
  const role = userExists ? 'user' : chosenRole;

  const confirm = () => {
    const fields = role === 'dealer' ? [dealerName, code] : [code];
    if (!busy && checkAll(...fields)) onConfirm(code.value, role, askAnew);
  };
  const askAnew = () => {
    code.reset();
    setUsedCode(otpId);
  };

  return (
    <>
      {!userExists && (
        <>
          <Text style={[styles.text, styles.question]}>Please select the user which suits you best.</Text>
          <RoleSegments role={role} onChange={setChosenRole} />
        </>
      )}
      {role === 'dealer' && <Field field={dealerName} placeholder="Dealer Name*" maxLength={50} />}
      <Field
        field={code}
        placeholder="OTP"
        autoFocus
        keyboardType="number-pad"
        autoComplete="one-time-code"
        maxLength={4}
        onSubmitEditing={confirm}
      />
      <View style={styles.resend}>
        <ResendCode key={otpId} seconds={usedCode === otpId ? 0 : undefined} onResend={onResend} />
      </View>
      <ButtonPair style={styles.buttons}>
        <UIButton text="Confirm" type="secondary" loading={busy} size="large" onPress={confirm} />
        <UIButton text="Cancel" type="outline" disabled={busy} size="large" onPress={onCancel} />
      </ButtonPair>
    </>
  );
}
