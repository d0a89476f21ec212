import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { errorText } from '@/api/errors';
import { serviceOrderChange } from '@/api/records/serviceOrders';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { DigitsField } from '@/components/fields/DigitsField';
import { codeMessage } from '@/kits/orders/messages';
import { Colors, Fonts, Texts } from '@/theme';
import { rule, useField } from '@/utils/useField';

import { StepRow } from './StepRow';
import { useOrderStep, type StepProps } from './useServiceOrder';

/** The customer has the code made once the provider is there … */
export function GenerateCode(props: StepProps) {
  const { run, busy, name, change } = useOrderStep('code', props);
  const onGenerateOTP = () =>
    run({
      work: async () => {
        const answer = serviceOrderChange(await api.get('service/order/otp', name));
        await change({ status: 'OTP_GENERATED', ...answer });
      },
      done: 'OTP generated',
      failed: "Couldn't generate OTP",
    });
  return <StepRow title="Generate OTP" busy={busy} onPress={onGenerateOTP} />;
}

/** … and shows it … */
export function ShownCode({ record }: StepProps) {
  const [shown, setShown] = useState(false);
  return (
    <View style={styles.panel}>
      <UIButton text="Show OTP" type="outline" aria-expanded={shown} onPress={() => setShown(!shown)} />
      {shown && (
        <Text selectable style={styles.code}>
          {record.orderItem.otp}
        </Text>
      )}
    </View>
  );
}

const whileTyping = rule('Code is required', /^\d{6}$/, 'Invalid Code');

/** … so that the provider can type it. */
export function CodeEntry(props: StepProps) {
  const { run, busy, name, change } = useOrderStep('codeEntry', props);
  const code = useField({ typed: whileTyping, sent: codeMessage });
  const onSubmitOTP = () =>
    code.check() &&
    run({
      work: async () => {
        await api.post('service/order/otp', { ...name, otp: Number(code.value) });
        await change({ status: 'OTP_VERIFIED' });
      },
      done: 'OTP Verified',
      failed: (error) => errorText(error, 'Error'),
    });
  return (
    <View style={styles.panel}>
      <DigitsField
        labelText="OTP"
        placeholder="******"
        maxLength={6}
        editable={!busy}
        labelStyles={styles.label}
        containerStyle={styles.field}
        inputStyle={styles.code}
        {...code.input}
      />
      <UIButton text="Submit OTP" type="secondary" size="large" loading={busy} onPress={onSubmitOTP} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, paddingVertical: 12 },
  label: { ...Fonts.sub2, paddingLeft: 0, color: Colors.darkText },
  field: { marginHorizontal: 0 },
  code: { ...Texts.headline, letterSpacing: 6, textAlign: 'center', color: Colors.black },
});
