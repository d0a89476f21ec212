/*
 * Offers the step that fits whoever is looking: signing in, editing one's own service, or reaching
 * the provider, with a claim link for listings of the guest owner. ServiceBar decides this from
 * the store, and ContactRow handles the chat and the provider's card. When a message is sent, its
 * thread goes to the page through begin; once the service carries that offer, 'Message' gives way
 * to 'Continue Chat'.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { ServiceListing } from '@/api/records';
import { api } from '@/api/request';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { TextLink } from '@/components/buttons/TextLink';
import { UIButton } from '@/components/buttons/UIButton';
import { ListingBar } from '@/components/page/ListingBar';
import { GUEST_OWNER_ID } from '@/config';
import { ContactSheet } from '@/kits/contact/ContactSheet';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { askSignIn, navigate } from '@/shell/navigation';
import { useStore } from '@/store';
import { isSignedOut } from '@/store/user';
import { Colors, Texts } from '@/theme';
import { useAction } from '@/utils/useAction';

import { ProviderCard } from './ProviderCard';

interface ServiceBarProps {
  service: ServiceListing;
  /** Tells the page of a talk that has just begun. */
  begin: (entries: Pick<ServiceListing, 'offer'>) => void;
  onClaim: () => void;
}

/** The next step, always in reach below a service's page. */
export function ServiceBar({ service, begin, onClaim }: ServiceBarProps) {
  const email = useStore(({ user }) => user.user?.email);
  const signedOut = useStore(isSignedOut);
  // ownerId is compared with the user's email below, so both have to be the same kind of value for
  // an owner to be recognised.
  const { id, ownerId } = service;
  // With no email and yet not signed out, it can't be told whether the user owns the service, so
  // no button is offered.
  if (!email && !signedOut) return null;
  return (
    <ListingBar>
      {signedOut && <UIButton text="Login To Continue" size="large" onPress={askSignIn} />}
      {email && email === ownerId && (
        <UIButton text="Edit Service" size="large" onPress={() => navigate('ServiceUpload', { id })} />
      )}
      {email && email !== ownerId && <ContactRow service={service} begin={begin} />}
      {email && ownerId === GUEST_OWNER_ID && (
        <Text style={styles.claim}>
          Is this your service?{' '}
          <TextLink style={styles.link} onPress={onClaim}>
            Claim Here
          </TextLink>
        </Text>
      )}
    </ListingBar>
  );
}

/** How a buyer reaches the provider. */
function ContactRow({ service, begin }: Pick<ServiceBarProps, 'service' | 'begin'>) {
  const { id, offer } = service;
  // A function and not a value: it is called once the message has gone out, and so tells the focus
  // of that moment and not of the last render.
  const { isFocused } = useNavigation();
  const contact = useRef<{ present: () => void }>(null);
  const [showsProvider, setShowsProvider] = useState(false);

  // Takes the id of a talk, not of the service. The user is a buyer here, as the row is not drawn
  // for the owner.
  const openChat = (thread: string) => navigate('ServiceChat', { id: thread, userType: 'Buyer' });
  // begin is called whatever the focus, so the page knows of the talk even if the user has moved
  // on; only the jump to the chat depends on it.
  const sent = (thread: string) => {
    begin({ offer: { id: thread } });
    if (isFocused()) openChat(thread);
  };
  // The provider gets to know who has looked; for the buyer nothing depends on it.
  const register = useAction(
    () => api.post('service/direct-deal', { serviceId: id }),
    () => undefined,
  );
  // The card opens without waiting for the request, and a failed request is passed over in
  // silence; it shows only as loading on the button.
  const viewDetails = () => {
    setShowsProvider(true);
    register.run();
    logEvent('SERVICE_VIEW_DETAILS', ScreenNames.SERVICE_DETAILS, { serviceId: id });
  };
  return (
    <>
      <ButtonPair>
        {offer ? (
          <UIButton text="Continue Chat" size="large" kind="success" onPress={() => openChat(offer.id)} />
        ) : (
          <UIButton text="Message" size="large" type="outline" onPress={() => contact.current?.present()} />
        )}
        <UIButton text="View Details" size="large" loading={register.busy} onPress={viewDetails} />
      </ButtonPair>
      <ContactSheet ref={contact} kind="service" id={id} onSent={sent} />
      <ProviderCard service={service} isShown={showsProvider} setIsShown={setShowsProvider} />
    </>
  );
}

const styles = StyleSheet.create({
  claim: { ...Texts.text, textAlign: 'center', color: Colors.darkText },
  link: { color: Colors.orange },
});
