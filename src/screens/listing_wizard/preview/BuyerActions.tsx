import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { ContactSheet } from '@/kits/contact/ContactSheet';
import { useBuyNow } from '@/kits/orders/useBuyNow';
import { navigate } from '@/shell/navigation';
import { isSold } from '@/utils/isSold';

/** What buyers can do about the car, for whoever looks at its preview. */
export function BuyerActions({ car }: { car: CarListing }) {
  const { isFocused } = useNavigation();
  const contact = useRef<{ present: () => void }>(null);
  const buying = useBuyNow(car);
  // Another reading of the listing knows better.
  const [sentFor, setSentFor] = useState<CarListing>();
  const hasOffer = Boolean(car.offer) || sentFor === car;

  const sent = (id: string, kind: 'request' | 'price') => {
    setSentFor(car);
    if (kind === 'request' && isFocused()) navigate('ChatBox', { id, userType: 'Buyer' });
  };
  if (isSold(car)) {
    return (
      <View style={styles.pair}>
        <UIButton text="Sold out" size="large" done />
      </View>
    );
  }
  return (
    <>
      <ButtonPair style={styles.pair}>
        <UIButton
          text={hasOffer ? 'Offer Sent' : 'Message Seller'}
          size="large"
          type={hasOffer ? 'primary' : 'outline'}
          kind={hasOffer ? 'success' : undefined}
          done={hasOffer}
          onPress={() => contact.current?.present()}
        />
        <UIButton text="Buy Now" size="large" loading={buying.busy} onPress={() => buying.run()} />
      </ButtonPair>
      <ContactSheet ref={contact} id={car.carId} isPreview onSent={sent} />
    </>
  );
}

const styles = StyleSheet.create({ pair: { padding: 16 } });
