import Ionicons from '@expo/vector-icons/Ionicons';

import type { UserAccount } from '@/api/records';
import { CardButton } from '@/components/buttons/CardButton';
import { UIButton } from '@/components/buttons/UIButton';
import { sideOf } from '@/kits/chat/cards/people';
import { TalkPage } from '@/kits/chat/TalkPage';
import { TalkScreen } from '@/kits/chat/TalkScreen';
import { navigate } from '@/shell/navigation';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors } from '@/theme';

import { serviceChat, type ServiceTalk } from './settings';

/** A buyer and the provider of a service agree on a date, and on a price that the provider has named. */
export const ServiceChat = ({ route }: ScreenProps<'ServiceChat'>) => (
  <TalkScreen
    settings={serviceChat}
    id={route.params.id}
    aside={(talk, user) => <Directions talk={talk} user={user} />}
  >
    {(open) => <TalkPage {...open} noticeLinks={<ServiceLink {...open} />} />}
  </TalkScreen>
);

interface PartProps {
  talk: ServiceTalk;
  user: UserAccount;
}

/** Either side finds the way to the other one. */
function Directions({ talk, user }: PartProps) {
  const place = sideOf(user, talk) === 'Buyer' ? talk.serviceLocation : talk.userLocation;
  return (
    place && (
      <CardButton label="Directions" onPress={() => navigate('MapsDirection', { destinationsCords: place })}>
        <Ionicons name="navigate" size={22} color={Colors.labelColor} />
      </CardButton>
    )
  );
}

const ServiceLink = ({ talk, user }: PartProps) => (
  <UIButton
    text={sideOf(user, talk) === 'Buyer' ? 'View Service' : 'Service Details'}
    type="outline"
    size="small"
    onPress={() => navigate('ServiceDetails', { id: talk.serviceId })}
  />
);
