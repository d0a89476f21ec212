import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { PillTabs } from '@/components/buttons/PillTabs';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import type { PickedTime } from '@/utils/pickedTime';

import { MakeOffer } from './forms/MakeOffer';
import { TestDrive } from './forms/TestDrive';
import { otherSide, priceStep, scheduleOf, scheduleStep } from './negotiation';
import type { Chat } from './useChat';

/** "reschedule" answers the other side's date with another one. */
export type RequestForm = 'schedule' | 'reschedule' | 'price';

export interface RequestSheetHandle {
  open: (form: RequestForm) => void;
}

interface RequestSheetProps {
  ref: Ref<RequestSheetHandle>;
  chat: Chat;
}

const heights = { schedule: 0, reschedule: 0, price: 1 };

/** The forms by which a date or a price is proposed. It closes as soon as the one on view has nothing to propose. */
export function RequestSheet({ ref, chat }: RequestSheetProps) {
  const { talk, userType, settings } = chat;
  const sheet = useRef<SheetHandle>(null);
  const [form, setForm] = useState<RequestForm>('schedule');
  const [picked, setPicked] = useState<PickedTime>({});
  const [amount, setAmount] = useState('');

  const isOpen = {
    schedule: scheduleStep(talk, userType).open,
    reschedule: scheduleOf(talk, otherSide(userType)) !== undefined && !talk.isDateConfirmed,
    price: priceStep(talk).open,
  };
  const hasPurpose = isOpen[form];
  useEffect(() => {
    if (!hasPurpose) sheet.current?.dismiss();
  }, [hasPurpose]);

  const show = (next: RequestForm) => {
    setForm(next);
    sheet.current?.snapToIndex(heights[next]);
  };
  useImperativeHandle(ref, () => ({
    open: (next) => {
      if (next !== 'price') setPicked({});
      show(next);
    },
  }));

  const dates = form === 'reschedule' ? form : 'schedule';
  const forms: RequestForm[] = settings.sellerProposes && userType === 'Seller' ? [dates, 'price'] : [dates];
  const tabs = forms.map((value) => ({
    value,
    text: value === 'price' ? 'Make an Offer' : settings.words.request,
    disabled: !isOpen[value],
  }));
  return (
    <Sheet ref={sheet} aria-label="Propose" snapPoints={['50%', '45%']}>
      <View style={styles.content}>
        <PillTabs<RequestForm> light options={tabs} value={form} onChange={show} />
        {form === 'price' ? (
          <MakeOffer chat={chat} amount={amount} setAmount={setAmount} />
        ) : (
          <TestDrive chat={chat} picked={picked} setPicked={setPicked} />
        )}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, padding: 16 } });
