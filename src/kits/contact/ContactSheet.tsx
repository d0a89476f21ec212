import { useNavigation } from '@react-navigation/native';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { errorText } from '@/api/errors';
import { sendOnce } from '@/api/lostAnswer';
import { PillTabs } from '@/components/buttons/PillTabs';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { begunAfter } from '@/store/begunAfter';
import { errorToast, successToast } from '@/utils/toasts';

import { ContactForm } from './ContactForm';
import { MakeAnOffer, usePriceOffer } from './MakeAnOffer';
import { requestBody, sendRequest } from './sendRequest';
import { useContact } from './useContact';

interface ContactSheetProps {
  ref: Ref<Pick<SheetHandle, 'present'>>;
  /** Of the listing. */
  id: string;
  kind?: 'car' | 'service';
  /** The user has a test drive, so none is proposed. */
  hasTestDrive?: boolean;
  /** On the preview of a listing: there a talk may begin without a word. */
  isPreview?: boolean;
  /** Tells the talk that now holds what was sent. */
  onSent: (threadId: string, kind: 'request' | 'price') => void;
}

const tabs = ['Message Seller', 'Make an Offer'].map((text, value) => ({ text, value }));

const kinds = {
  car: {
    talks: 'offer',
    record: 'car',
    sheet: { 'aria-label': 'Contact the seller' },
    words: { visit: 'Request a Test Drive', question: 'Ask a question' },
    takesPrices: true,
  },
  service: {
    talks: 'servicesoffer',
    record: 'vendor',
    sheet: { title: 'Message' },
    words: { visit: 'Request Appointment', question: 'Type Message...' },
    takesPrices: false,
  },
} as const;

/** Where a buyer first writes to whoever offers a car or a service: a question, a date, or a price for a car. */
export function ContactSheet({
  ref,
  id,
  kind: listing = 'car',
  hasTestDrive,
  isPreview,
  onSent,
}: ContactSheetProps) {
  const { talks, record, sheet: names, words, takesPrices } = kinds[listing];
  const sheet = useRef<SheetHandle>(null);
  const [tab, setTab] = useState(0);
  const { isFocused } = useNavigation();
  useImperativeHandle(ref, () => ({
    present: () => {
      setTab(0);
      sheet.current?.present();
    },
  }));

  async function send(kind: 'request' | 'price', body: object) {
    const threadId = await sendOnce(
      [talks, id, body],
      () => sendRequest(talks, { id, ...body }),
      async () => (await begunAfter(id, 'offer', record))?.id,
    );
    // Who has gone on to another screen meanwhile stays undisturbed.
    if (isFocused()) successToast(`${kind === 'price' ? 'Offer' : 'Request'} Sent Successfully!`);
    sheet.current?.dismiss();
    onSent(threadId, kind);
  }
  const failed = (error: unknown) => void (isFocused() && errorToast(errorText(error, 'message')));

  const contact = useContact({
    send: (request) => send('request', requestBody(request, isPreview ? 'preview' : listing)),
    failed,
    allowsEmpty: isPreview,
  });
  const offer = usePriceOffer(
    (amount) => send('price', { text: `I'd like to offer ₹${amount} for this vehical.`, message: '' }),
    failed,
  );
  return (
    <Sheet ref={sheet} {...names} snapPoints={[1, '45%', '53%']}>
      <View style={styles.contents}>
        {takesPrices && <PillTabs light options={tabs} value={tab} onChange={setTab} />}
        {tab === 0 ? (
          <ContactForm
            contact={contact}
            words={words}
            hasVisit={hasTestDrive}
            onVisit={(asked) => (asked ? sheet.current?.snapToIndex(2) : sheet.current?.present())}
          />
        ) : (
          <MakeAnOffer offer={offer} />
        )}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ contents: { gap: 20, padding: 16 } });
