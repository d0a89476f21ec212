import { StyleSheet, Text, View } from 'react-native';

import type { UserAccount } from '@/api/records';
import { Header } from '@/components/page/Header';
import { Loaded } from '@/components/states/Loaded';
import type { ScreenProps } from '@/shell/routeParams';
import { useStore } from '@/store';
import { isSignedOut } from '@/store/user';
import { Colors, Fonts } from '@/theme';
import { partyOf } from '@/kits/chat/cards/people';
import { otherSide } from '@/kits/chat/negotiation';
import { TalkPage } from '@/kits/chat/TalkPage';
import { useThread } from '@/kits/chat/useThread';

import { carChat, readCarTalk, sideOf, type CarTalk } from './carChat';
import { CarLinks, useThreadCar } from './CarLinks';
import { OfferGate } from './OfferGate';
import { StaffTools, TOOLS_HEIGHT } from './StaffTools';

/** Buyer and seller of one car bargain about its price and arrange a test drive. */
export function ChatBox({ route }: ScreenProps<'ChatBox'>) {
  const { id } = route.params;
  const email = useStore((state) => state.user.user?.email);
  return <OfferChat key={`${id} ${email}`} id={id} />;
}

function OfferChat({ id }: { id: string }) {
  const user = useStore((state) => state.user.user);
  const signedOut = useStore(isSignedOut);
  const { query, ...thread } = useThread(carChat, id, readCarTalk);
  const talk = query.data;
  return (
    <View style={styles.page}>
      <Header
        title={user && talk ? titleOf(user, talk) : ''}
        backScreen="All Offers"
        rightIcon={talk && <Text style={styles.price}>Price: ₹{talk.sellerProposeAmount || '0'}</Text>}
      />
      <Loaded query={query} signedOut={signedOut}>
        {(loaded) =>
          user && (
            <OfferGate user={user} talk={loaded}>
              <CarTalkPage user={user} talk={loaded} thread={thread} />
            </OfferGate>
          )
        }
      </Loaded>
    </View>
  );
}

/** "Asha R." */
function titleOf(user: UserAccount, talk: CarTalk) {
  if (!talk.buyerData || !talk.sellerData) return '';
  const { firstName, lastName = '' } = partyOf(talk, otherSide(sideOf(user, talk))) ?? {};
  return `${firstName || 'Guest'} ${lastName.charAt(0)}.`;
}

interface CarTalkPageProps {
  user: UserAccount;
  talk: CarTalk;
  thread: Omit<ReturnType<typeof useThread<CarTalk>>, 'query'>;
}

function CarTalkPage({ user, talk, thread }: CarTalkPageProps) {
  const userType = sideOf(user, talk);
  const isAgent = user.role === 'sales_field';
  const car = useThreadCar(talk);
  return (
    <TalkPage
      settings={carChat}
      thread={thread}
      talk={talk}
      user={user}
      userType={userType}
      scheduleLinks={(message) => (
        <CarLinks message={message} talk={talk} user={user} userType={userType} car={car} />
      )}
      floatingHeight={isAgent ? TOOLS_HEIGHT : 0}
    >
      {isAgent && <StaffTools agent={user} threadId={thread.id} talk={talk} />}
    </TalkPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  price: { ...Fonts.fontSemiBold, ...Fonts.small, color: Colors.green },
});
