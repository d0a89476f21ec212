import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { UIFABButton } from '@/components/buttons/UIFABButton';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { errorToast, successToast } from '@/components/overlays/toasts';
import { END_SPACE } from '@/components/page/floating';
import { navigate } from '@/shell/navigation';
import { Colors } from '@/theme';
import { useAction } from '@/utils/useAction';

import type { CarTalk } from './carChat';

const SIZE = 55;
const STEP = SIZE + 10;
/** What they cover of the conversation's foot. */
export const TOOLS_HEIGHT = 2 * STEP;

interface StaffToolsProps {
  agent: UserAccount;
  threadId: string;
  talk: CarTalk;
  /** Of the car. */
  vin?: string;
}

/** Field agents have the server ring either party, and keep notes on the offer. */
export function StaffTools({ agent, threadId, talk, vin }: StaffToolsProps) {
  const sheet = useRef<SheetHandle>(null);

  const call = useAction(
    async (userType: 'buyer' | 'seller') => {
      const customer = userType === 'buyer' ? talk.buyerData : talk.sellerData;
      await api.post('call/voice/crm', {
        agentNumber: agent.number,
        customerNumber: customer?.number,
        type: 'offer',
        userType,
        offerId: threadId,
        carId: talk.carId,
        email: agent.email,
      });
      successToast('Call Initated Successfully');
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  const onCall = (userType: 'buyer' | 'seller') => {
    sheet.current?.dismiss();
    call.run(userType);
  };

  return (
    <>
      <UIFABButton
        aria-label="Call User"
        loading={call.busy}
        icon={<Ionicons name="call" size={24} color={Colors.white} />}
        containerStyle={styles.upper}
        buttonStyle={styles.button}
        onPress={() => sheet.current?.present()}
      />
      <UIFABButton
        aria-label="Notes"
        icon={<Ionicons name="book" size={24} color={Colors.white} />}
        buttonStyle={styles.button}
        onPress={() => navigate('Notes', { leadType: 'offer', vin })}
      />
      <Sheet ref={sheet} title="Call User">
        <View style={styles.sheet}>
          <UIButton text="Call Buyer" size="large" onPress={() => onCall('buyer')} />
          <UIButton text="Call Seller" size="large" onPress={() => onCall('seller')} />
        </View>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  upper: { bottom: END_SPACE + STEP },
  button: { width: SIZE, height: SIZE },
  sheet: { gap: 12, padding: 16 },
});
