import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import type { ServiceSearchHit } from '@/api/records';
import { mediaUrl } from '@/api/uploads';
import { CardButton } from '@/components/buttons/CardButton';
import { styles as buttonStyles } from '@/components/buttons/CardButton.styles';
import { ListingPicture } from '@/components/media/ListingPicture';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { shareOnWhatsapp } from '@/shell/shareOnWhatsapp';
import { Colors, Fonts, Shadows, Texts } from '@/theme';
import { servicePrice } from '@/utils/prices';
import { serviceShareLink } from '@/utils/shareLinks';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

interface ServiceCardListProps {
  item: ServiceSearchHit;
  /** In a list it's as wide as that, in a row of cards narrower. */
  fromSearchTerm?: boolean;
}

/** A service in a row or a list: a press opens its page. */
export function ServiceCardList({ item, fromSearchTerm = false }: ServiceCardListProps) {
  const { name, image, locationData, serviceTypes = [] } = item._source;
  const price = servicePrice(item._source);
  const { width } = useWindowDimensions();
  const open = () => {
    navigate('ServiceDetails', { id: item._id });
    logEvent('service_card_mobile_click', ScreenNames.SERVICES_HOME);
  };
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={[styles.card, fromSearchTerm ? styles.inList : [styles.inRow, { width: width * 0.7 }]]}
      onPress={open}
    >
      <ListingPicture source={image} style={styles.picture} />
      <View style={styles.texts}>
        {/* A button may hold no others, so the name stands for the card. */}
        <Pressable role="link" onPress={open}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
        </Pressable>
        <View style={styles.place}>
          <Ionicons name="location" size={14} color={Colors.yellow} />
          <Text style={styles.fact}>{locationData?.city}</Text>
        </View>
        <Text style={styles.fact} numberOfLines={1}>
          {serviceTypes[0]}
          {serviceTypes.length > 1 && <Text style={styles.more}> & More</Text>}
        </Text>
        {price !== undefined && <Text style={styles.price}>{price}</Text>}
      </View>
      <ShareButton item={item} />
    </Pressable>
  );
}

function ShareButton({ item: { _id: id, _source: service } }: { item: ServiceSearchHit }) {
  const { name, image, locationData } = service;
  const share = useAction(
    () =>
      shareOnWhatsapp({
        link: serviceShareLink({ id, name, city: locationData?.city }, { forWhatsapp: true }),
        title: 'Share Via WhatsApp',
        kind: 'service',
        pictures: async () => (image ? [mediaUrl(image)] : []),
      }),
    (error) => {
      console.warn('Error sharing images:', error);
      errorToast("Couldn't share images");
    },
  );
  return (
    <View style={styles.share}>
      <CardButton
        label="Share on WhatsApp"
        busy={share.busy}
        style={buttonStyles.whatsapp}
        onPress={() => share.run()}
      >
        <Ionicons name="logo-whatsapp" size={18} color={Colors.white} />
      </CardButton>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    height: 120,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '#F6F6F6',
    ...Shadows.card,
  },
  inRow: { marginRight: 15 },
  inList: { width: '100%', marginBottom: 20 },
  picture: { width: '40%', height: '100%', aspectRatio: 'auto' },
  texts: { flex: 1, justifyContent: 'center', gap: 3, padding: 10 },
  name: { ...Texts.text, ...Fonts.fontSemiBold, color: Colors.darkText },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  fact: { ...Texts.caption, color: Colors.darkText },
  more: { color: Colors.gray },
  price: { ...Texts.label, marginRight: 32, color: Colors.primary_Color },
  share: { position: 'absolute', right: 8, bottom: 8 },
});
