import { useRef, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { Contact, UserAccount } from '@/api/records';
import { FloatingButtons } from '@/components/buttons/FloatingButtons';
import { UIButton } from '@/components/buttons/UIButton';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { requestCall } from './requestCall';

/** What the call is about, with what the server knows it by. */
type Subject =
  | { type: 'directDeal'; id: string }
  | { type: 'offer'; offerId: string; carId: string; email: string }
  | { type: 'test_drive'; carId: string; email: string };

interface CallUserProps {
  agent: UserAccount;
  subject: Subject;
  buyer?: Contact;
  seller?: Contact;
  onCall?: () => void;
  /** Stand below the one that calls. */
  otherButtons?: ComponentProps<typeof FloatingButtons>['buttons'];
}

/** A floating button with which a sales agent has the server ring them and either party of a deal. */
export function CallUser({ agent, subject, buyer, seller, onCall, otherButtons = [] }: CallUserProps) {
  const sheet = useRef<SheetHandle>(null);
  const call = useAction(
    async (userType: 'buyer' | 'seller') => {
      const customer = userType === 'buyer' ? buyer : seller;
      const { type, ...ids } = subject;
      await requestCall({
        agentNumber: agent.number,
        customerNumber: customer?.number,
        type,
        userType,
        ...ids,
      });
      successToast('Call Initated Successfully');
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  const choose = (userType: 'buyer' | 'seller') => {
    sheet.current?.dismiss();
    onCall?.();
    call.run(userType);
  };

  return (
    <>
      <FloatingButtons
        buttons={[
          { icon: 'call', label: 'Call User', loading: call.busy, onPress: () => sheet.current?.present() },
          ...otherButtons,
        ]}
      />
      <Sheet ref={sheet} title="Call User">
        <View style={styles.choices}>
          <UIButton text="Call Buyer" size="large" onPress={() => choose('buyer')} />
          <UIButton text="Call Seller" size="large" onPress={() => choose('seller')} />
        </View>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({ choices: { gap: 12, padding: 16 } });
