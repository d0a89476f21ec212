import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { required } from '@/api/errors';
import { text } from '@/api/fields';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { FieldError } from '@/components/fields/Field';
import { LabelledField } from '@/components/fields/LabelledField';
import { FormDialog } from '@/components/overlays/FormDialog';
import { SignatureBlock } from '@/kits/orders/SignatureBlock';
import { checkAll, rule, useField } from '@/utils/useField';

import { useOrderStep, type StepProps } from './useServiceOrder';

/** The car's seller signs on the provider's phone for the work that was done. */
export function SellerSignature(props: StepProps) {
  const { run, busy, name, change, upload } = useOrderStep('sign', props);
  const [open, setOpen] = useState(false);
  const [signing, setSigning] = useState(false);
  const notes = useField({ typed: rule('Notes is required') });
  const signature = useField({ sent: rule('Sign is required') });

  const handleModalClose = () => {
    setOpen(false);
    signature.reset();
  };
  const onSignComplete = () =>
    checkAll(notes, signature) &&
    run({
      work: async () => {
        const picture = { uri: signature.value, type: 'image/jpeg' };
        const { status } = await api.post('service/order/sign', {
          signUrl: await upload(['orderSigns', 'SellerSign.jpg'], picture),
          ...name,
          carId: props.record.carOrder?.carId,
          sellerNotes: notes.value,
        });
        await change({ status: required(text(status)) });
      },
      done: 'Sign Added Successfully',
      failed: "Couldn't add sign",
    });

  return (
    <View style={styles.panel}>
      <UIButton text="Add Seller Signature" type="secondary" size="large" onPress={() => setOpen(true)} />
      {open && (
        <FormDialog
          title="User Confirmation"
          action="Save"
          busy={busy}
          staysWhileBusy
          scrollEnabled={!signing}
          onSubmit={onSignComplete}
          onCancel={handleModalClose}
        >
          <LabelledField label="Notes" placeholder="Add a note" multiline numberOfLines={4} field={notes} />
          <View>
            <SignatureBlock
              heading="Signature"
              height={200}
              signature={signature.value}
              onChange={signature.input.onChangeText}
              onSigning={setSigning}
            />
            <FieldError text={signature.error} />
          </View>
        </FormDialog>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { paddingVertical: 12 } });
