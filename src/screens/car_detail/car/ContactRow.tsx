/*
 * Offers the buyer's ways to reach the seller: message, seller info, test drive and buying at
 * once. What is shown follows from whether the car is for sale and from what the user has already
 * begun, an offer or a booked drive. A message sent through the contact sheet comes back as an id,
 * which is handed to begin and then opens the chat. Buying follows its own rule, canBuyNow, apart
 * from the rest.
 */
import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { CarListing } from '@/api/records';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { bookedTestDrive } from '@/kits/cars/bookedTestDrive';
import { ContactSheet } from '@/kits/contact/ContactSheet';
import { useBuyNow } from '@/kits/orders/useBuyNow';
import { logEvent, ScreenNames, useLoadEvent } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { useStore } from '@/store';
import { Colors } from '@/theme';
import { isForSale } from '@/utils/isSold';

import { canBuyNow } from './barRules';

/** Whether the user has booked a test drive of this car. */
function useTestDriveStatus(carId: string) {
  const userId = useStore(({ user }) => user.user?.userId);
  // The user is part of the key, so another user does not see the former one's booking from the
  // cache. The leading 'car' and carId let the page's refresh reach this query.
  const { data, refetch } = useQuery({
    queryKey: ['car', carId, 'testDrive', userId],
    queryFn: () => bookedTestDrive(carId),
  });
  // It may have been booked meanwhile.
  useRefetchOnFocus(refetch);
  // Null counts as an answer here, so the event is also logged for a car without a booking; it
  // waits just for the query to have any data.
  useLoadEvent(data !== undefined, 'get_test_drive_status_mobile_click', ScreenNames.BUYER_CAR_DETAILS, {
    carId,
  });
  // Callers get undefined both for no booking and for one not known yet. In either case the row
  // offers to book.
  return data ?? undefined;
}

interface ContactRowProps {
  car: CarListing;
  hasFreeTestDrive: boolean;
  openSeller: () => void;
  /**
   * Typed to take nothing but the offer, the one entry this row begins.
   */
  begin: (entries: Pick<CarListing, 'offer'>) => void;
}

/** What a buyer can do about a car with a fixed price. Of one that can't be had only what was begun before is left. */
export function ContactRow({ car, hasFreeTestDrive, openSeller, begin }: ContactRowProps) {
  const { carId, offer, location, locationData } = car;
  const { isFocused } = useNavigation();
  const contact = useRef<Pick<SheetHandle, 'present'>>(null);
  const driveId = useTestDriveStatus(carId);

  const openChat = (id: string) => navigate('ChatBox', { id, userType: 'Buyer' });
  const pressContact = () => {
    // An existing offer leads straight to its chat, so pressing again does not ask for a second
    // message.
    if (offer) openChat(offer.id);
    else contact.current?.present();
    logEvent('message_seller_mobile_click', ScreenNames.BUYER_CAR_DETAILS);
  };
  const sent = (id: string, kind: 'request' | 'price') => {
    // Comes before the chat is opened, so the offer is recorded even if the user has left and no
    // chat follows.
    begin({ offer: { id } });
    // The answer may come after the user has gone elsewhere, and a chat should not open over
    // another screen.
    if (isFocused()) openChat(id);
    // Gives 'offer_sent_mobile_click' for a price and 'send_request_mobile_click' for a plain
    // request.
    const event = kind === 'price' ? 'offer_sent' : 'send_request';
    logEvent(`${event}_mobile_click`, ScreenNames.BUYER_CAR_DETAILS);
  };

  const buying = useBuyNow(car);
  // Splits what can be begun from what was begun. For a car no longer for sale with an offer, the
  // first pair holds just 'Request Sent'; a booked drive stays reachable as long as
  // hasFreeTestDrive holds, but no new one is offered.
  const isOpen = isForSale(car);
  return (
    <>
      {(isOpen || offer) && (
        <ButtonPair>
          <UIButton
            text={offer ? 'Request Sent' : 'Message Seller'}
            size="large"
            type={offer ? 'primary' : 'outline'}
            kind={offer && 'success'}
            onPress={pressContact}
          />
          {isOpen && <UIButton text="Seller Info" size="large" onPress={openSeller} />}
        </ButtonPair>
      )}
      {((hasFreeTestDrive && (isOpen || driveId)) || canBuyNow(car)) && (
        <ButtonPair>
          {hasFreeTestDrive &&
            (driveId ? (
              <UIButton
                text="See Test Drive"
                size="large"
                kind="success"
                onPress={() => navigate('TestDriveDetails', { driveId })}
              />
            ) : (
              <UIButton
                text="Want Test Drive?"
                size="large"
                containerStyle={styles.testDrive}
                textStyle={styles.testDriveText}
                onPress={() => navigate('TestDrive', { carId, location, locationData })}
              />
            ))}
          {canBuyNow(car) && (
            <UIButton
              text="Buy Now"
              size="large"
              type="secondary"
              loading={buying.busy}
              onPress={() => {
                buying.run();
                logEvent('buy_now_mobile_click', ScreenNames.BUYER_CAR_DETAILS, { carId });
              }}
            />
          )}
        </ButtonPair>
      )}
      <ContactSheet ref={contact} id={carId} hasTestDrive={driveId !== undefined} onSent={sent} />
    </>
  );
}

const styles = StyleSheet.create({
  testDrive: { backgroundColor: Colors.yellow },
  testDriveText: { color: Colors.black },
});
