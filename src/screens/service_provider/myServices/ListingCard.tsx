import Ionicons from '@expo/vector-icons/Ionicons';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import type { ServiceListing } from '@/api/records';
import { serviceListing } from '@/api/records/services';
import { api } from '@/api/request';
import { mediaUrl } from '@/api/uploads';
import { CardButton } from '@/components/buttons/CardButton';
import { styles } from '@/components/buttons/CardButton.styles';
import { ActionCard } from '@/components/lists/ActionCard';
import { RowLine } from '@/components/lists/PictureRow';
import { listedOn, stateBands } from '@/kits/listing/actions/cardTexts';
import { navigate } from '@/shell/navigation';
import { shareOnWhatsapp } from '@/shell/shareOnWhatsapp';
import { Colors } from '@/theme';
import { servicePrice } from '@/utils/prices';
import { serviceShareLink } from '@/utils/shareLinks';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

interface ListingCardProps {
  service: ServiceListing;
  /** The provider's. */
  email: string;
  /** Those who asked for the provider's number are being looked up. */
  findsUsers: boolean;
  onUsers: () => void;
}

export function ListingCard({ service, email, findsUsers, onUsers }: ListingCardProps) {
  const { id, name = '', image, visible, created_at } = service;
  const price = servicePrice(service);
  const edit = () => navigate('ServiceUpload', { id });
  const share = useAction(
    () => shareService(service, email),
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  return (
    <ActionCard
      title={name}
      source={image}
      bands={stateBands(false, visible)}
      onPress={edit}
      pictureButtons={
        <CardButton
          label="Share on WhatsApp"
          busy={share.busy}
          style={styles.whatsapp}
          onPress={() => share.run()}
        >
          <Ionicons name="logo-whatsapp" size={18} color={Colors.white} />
        </CardButton>
      }
      actions={[
        { text: 'Edt', icon: 'pencil', onPress: edit },
        { text: 'Chat', icon: 'chatbubble', onPress: () => navigate('ServiceOffersTab', { item: service }) },
        { text: 'Users', icon: 'people', busy: findsUsers, onPress: onUsers },
      ]}
    >
      <RowLine icon="calendar-outline">{listedOn(created_at)}</RowLine>
      {price !== undefined && <RowLine strong>Price: {price}</RowLine>}
    </ActionCard>
  );
}

/** The address is known already: browsers open WhatsApp's page only right after the press. */
const shareService = (service: ServiceListing, email: string) =>
  shareOnWhatsapp({
    link: serviceShareLink(service, { forWhatsapp: true }),
    kind: 'service',
    pictures: () => fetchPhotos(service.id, email),
  });

async function fetchPhotos(id: string, email: string) {
  const { Item } = await api.get('vendor', { id, email });
  const { photos = [] } = required(serviceListing(Item));
  return photos.map(({ url }) => mediaUrl(url));
}
