import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { useFootBar } from '@/components/page/floating';
import { ContactSheet } from '@/kits/contact/ContactSheet';
import { useBuyNow } from '@/kits/orders/useBuyNow';
import { navigate } from '@/shell/navigation';
import { Colors } from '@/theme';
import { isSold } from '@/utils/isSold';

/** What buyers can do about the car, for whoever looks at its preview. */
export function BuyerActions({ car }: { car: CarListing }) {
  const { isFocused } = useNavigation();
  // The wizard's own bar stands below it, clear of the system's.
  const { onLayout } = useFootBar(0);
  const contact = useRef<{ present: () => void }>(null);
  const buying = useBuyNow(car);
  // Another reading of the listing knows better.
  const [sentFor, setSentFor] = useState<CarListing>();
  const hasOffer = Boolean(car.offer) || sentFor === car;

  const sent = (id: string, kind: 'request' | 'price') => {
    setSentFor(car);
    if (kind === 'request' && isFocused()) navigate('ChatBox', { id, userType: 'Buyer' });
  };
  return (
    <View style={styles.bar} onLayout={onLayout}>
      {isSold(car) ? (
        <UIButton text="Sold out" size="large" done />
      ) : (
        <ButtonPair>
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
      )}
      <ContactSheet ref={contact} id={car.carId} isPreview onSent={sent} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
});
