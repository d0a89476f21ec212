import { View } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { api } from '@/api/request';
import { CALL_IMAGE } from '@/assets';
import { UIButton } from '@/components/buttons/UIButton';
import { useStore } from '@/store';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { WhatForSignature } from './codeHelp';
import { styles } from './Pickup.styles';
import { StepMessage } from './StepMessage';

/** The operator's team asks both sides whether the car has changed hands; `due` once the buyer has signed for it. */
export function CallToConfirm({ due }: { due: boolean }) {
  const phoneNumber = useStore((state) => state.user.user?.number);
  const call = useAction(
    async () => {
      await api.get('whatsapp/callback', { phoneNumber, language: 'Hindi', message: '' });
      successToast('Thank you We will get back to you soon');
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  return (
    <View style={styles.panel}>
      <StepMessage
        picture={CALL_IMAGE}
        text="Sit tight while a member from the vantrel Team gives both you and the buyer a call to confirm that pickup has taken place! If you don’t receive a call in the next 5 minutes, use the button below to request a call."
      >
        <UIButton
          text="Request Call"
          type="secondary"
          size="large"
          loading={call.busy}
          disabled={!due || call.busy}
          onPress={() => call.run()}
        />
      </StepMessage>
      <WhatForSignature />
    </View>
  );
}
