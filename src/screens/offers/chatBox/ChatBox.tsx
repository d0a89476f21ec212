import { StyleSheet, Text } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { CallUser } from '@/kits/calls/CallUser';
import { TalkPage } from '@/kits/chat/TalkPage';
import { TalkScreen, type OpenTalk } from '@/kits/chat/TalkScreen';
import { navigate } from '@/shell/navigation';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Fonts } from '@/theme';
import { isSold } from '@/utils/isSold';

import { carChat, type CarTalk } from './settings';
import { CarLinks } from './CarLinks';
import { OfferGate } from './OfferGate';
import { useTalkCar } from './useTalkCar';

/** Buyer and seller of one car bargain about its price and arrange a test drive. */
export const ChatBox = ({ route }: ScreenProps<'ChatBox'>) => (
  <TalkScreen
    settings={carChat}
    id={route.params.id}
    aside={(talk) => <Text style={styles.price}>Price: ₹{talk.sellerProposeAmount || '0'}</Text>}
  >
    {(open) => <CarTalkPage {...open} />}
  </TalkScreen>
);

function CarTalkPage({ user, talk, thread }: OpenTalk<CarTalk>) {
  const isAgent = user.role === 'sales_field';
  const car = useTalkCar(talk, isAgent ? SOMETHING_WENT_WRONG : undefined);
  const isOver = car.data && isSold(car.data);
  const vin = car.data?.vin;
  const notes = vin
    ? [
        {
          icon: 'book' as const,
          label: 'Notes',
          onPress: () => navigate('Notes', { leadType: 'offer', vin }),
        },
      ]
    : [];
  return (
    <OfferGate user={user} talk={talk} car={car}>
      <TalkPage
        thread={thread}
        talk={{ ...talk, isOver }}
        user={user}
        scheduleLinks={(message) => (
          <CarLinks message={message} talk={{ ...talk, isOver }} user={user} car={car.data} />
        )}
        floatingButtons={isAgent ? 2 : 0}
      >
        {isAgent && (
          <CallUser
            agent={user}
            subject={{ type: 'offer', offerId: thread.id, carId: talk.carId, email: user.email }}
            buyer={talk.buyerData}
            seller={talk.sellerData}
            otherButtons={notes}
          />
        )}
      </TalkPage>
    </OfferGate>
  );
}

const styles = StyleSheet.create({
  price: { ...Fonts.fontSemiBold, ...Fonts.small, color: Colors.green },
});
