import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { errorText, SOMETHING_WENT_WRONG } from '@/api/errors';
import { PillTabs } from '@/components/buttons/PillTabs';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { MakeOffer } from '@/kits/contact/MakeOffer';
import type { PickedTime } from '@/utils/pickedTime';
import { writeSchedule } from '@/utils/schedule';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { TestDrive } from './TestDrive';
import { dateToAnswer, priceStep, scheduleStep } from './negotiation';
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
  const [dates, setDates] = useState<RequestForm>('schedule');
  const [picked, setPicked] = useState<PickedTime>({});
  const [amount, setAmount] = useState('');

  const request = useAction(
    async () => {
      if (picked.date && picked.time) {
        await chat.arrange('propose', writeSchedule(picked.date, picked.time));
      }
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  const offer = useAction(
    async () => {
      await chat.proposePrice(amount.replace(/^0+/, ''));
      setAmount('');
    },
    (error) => errorToast(errorText(error, 'message')),
  );

  const isOpen = {
    schedule: scheduleStep(talk, userType).open,
    reschedule: dateToAnswer(talk, userType) !== undefined,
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
      setDates(next === 'reschedule' ? next : 'schedule');
      if (next !== 'price') setPicked({});
      show(next);
    },
  }));

  const forms: RequestForm[] = settings.sellerProposes && userType === 'Seller' ? [dates, 'price'] : [dates];
  const tabs = forms.map((value) => ({
    value,
    text: value === 'price' ? 'Make an Offer' : settings.words.request,
    disabled: !isOpen[value],
  }));
  return (
    <Sheet ref={sheet} title={settings.words.form} aria-label="Propose" snapPoints={['50%', '45%']}>
      <View style={styles.content}>
        {!settings.words.form && <PillTabs<RequestForm> light options={tabs} value={form} onChange={show} />}
        {form === 'price' ? (
          <MakeOffer amount={amount} setAmount={setAmount} loading={offer.busy} onSend={() => offer.run()} />
        ) : (
          <TestDrive
            picked={picked}
            setPicked={setPicked}
            loading={request.busy}
            onSend={() => request.run()}
          />
        )}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, padding: 16 } });
