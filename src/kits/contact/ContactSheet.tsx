import { useNavigation } from '@react-navigation/native';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { errorText } from '@/api/errors';
import { PillTabs } from '@/components/buttons/PillTabs';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { errorToast, successToast } from '@/components/overlays/toasts';
import { begunAfter } from '@/store/begunAfter';

import { ContactForm } from './ContactForm';
import { MakeAnOffer, usePriceOffer } from './MakeAnOffer';
import { requestBody, sendRequest } from './sendRequest';
import { useContact } from './useContact';

interface ContactSheetProps {
  ref: Ref<Pick<SheetHandle, 'present'>>;
  carId: string;
  /** The user has a test drive, so none is proposed. */
  hasTestDrive?: boolean;
  /** A talk may begin without a word. */
  allowsEmpty?: boolean;
  /** Tells the talk that now holds what was sent. */
  onSent: (threadId: string, kind: 'request' | 'price') => void;
}

const tabs = ['Message Seller', 'Make an Offer'].map((text, value) => ({ text, value }));
const words = { visit: 'Request a Test Drive', question: 'Ask a question' };

/** Where a buyer first writes to a car's seller: a question, a date for a test drive, or a price. */
export function ContactSheet({ ref, carId, hasTestDrive, allowsEmpty, onSent }: ContactSheetProps) {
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
    const threadId = await sendRequest('offer', { id: carId, ...body }).catch(
      async (error: unknown) => (await begunAfter(error, carId, 'offer')).id,
    );
    // Who has gone on to another screen meanwhile stays undisturbed.
    if (isFocused()) successToast(`${kind === 'price' ? 'Offer' : 'Request'} Sent Successfully!`);
    sheet.current?.dismiss();
    onSent(threadId, kind);
  }
  const failed = (error: unknown) => void (isFocused() && errorToast(errorText(error, 'message')));

  const contact = useContact({
    send: (request) => send('request', requestBody(request)),
    failed,
    allowsEmpty,
  });
  const offer = usePriceOffer(
    (amount) => send('price', { text: `I'd like to offer ₹${amount} for this vehical.`, message: '' }),
    failed,
  );
  return (
    <Sheet ref={sheet} aria-label="Contact the seller" snapPoints={[1, '45%', '53%']}>
      <View style={styles.contents}>
        <PillTabs light options={tabs} value={tab} onChange={setTab} />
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
