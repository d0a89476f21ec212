import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { WishlistEntry } from '@/api/records';
import { CardButton } from '@/components/buttons/CardButton';
import { ListingPicture } from '@/components/media/ListingPicture';
import { BadgeComponent } from '@/kits/cars/badges/BadgeComponent';
import { DirectOwner, VerifiedSeller } from '@/kits/cars/badges/SellerChips';
import { Amount, CardTitle, Fact, Facts } from '@/kits/cars/cards/CardParts';
import { styles as cardStyles } from '@/kits/cars/cards/CardParts.styles';
import { kilometres, savedTitle, untilTheEnd } from '@/kits/cars/cards/cardRules';
import { openSaved } from '@/kits/cars/cards/openSaved';
import { WhatsappButton } from '@/kits/cars/cards/WhatsappButton';
import { useSaved } from '@/store/useSaved';
import { Colors } from '@/theme';

/** A saved car or service. What is gone from the market still has its row, so that it can be removed. */
export function WhishListCards({ item: entry }: { item: WishlistEntry }) {
  const { itemId, itemType, item, image } = entry;
  const { width } = useWindowDimensions();
  const { busy, toggle } = useSaved(itemId, { itemType, mark: entry });
  const isCar = itemType === 'car';
  const open = () => openSaved(entry);

  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={[cardStyles.card, styles.row, isCar && styles.carRow, { width: width * 0.95 }]}
      onPress={open}
    >
      <ListingPicture source={isCar ? item?.thumbnail : image} style={styles.picture}>
        <BadgeComponent badges={item?.badges} type="card" fromBrowse disabledBottomsheet />
      </ListingPicture>
      <View style={styles.texts}>
        <CardTitle text={savedTitle(entry)} onPress={open} besideHeart />
        {isCar ? <CarFacts car={item ?? {}} /> : <Fact icon="construct" text="Service" />}
      </View>
      <View style={cardStyles.topRight}>
        <CardButton label="Remove from wishlist" busy={busy} onPress={() => toggle()}>
          <Ionicons name="heart" size={22} color={Colors.red} />
        </CardButton>
      </View>
      {isCar && item && (
        <View style={cardStyles.bottomRight}>
          <WhatsappButton car={{ ...item.attributes, locationData: item.locationData, id: itemId }} />
        </View>
      )}
    </Pressable>
  );
}

function CarFacts({ car }: { car: NonNullable<WishlistEntry['item']> }) {
  const { attributes = {}, locationData, seller } = car;
  return (
    <>
      <Facts city={locationData?.city} distance={kilometres(attributes, ' Km')} />
      <Amount {...untilTheEnd(car)} />
      <View style={styles.seller}>
        <VerifiedSeller type={seller?.verified} fromBrowse />
        <DirectOwner type={seller?.type} fromBrowse />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 90, flexDirection: 'row' },
  carRow: { minHeight: 150 },
  picture: { width: '42%', aspectRatio: 'auto', borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 4, padding: 8 },
  /** The share button stands in the lower corner. */
  seller: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4, minHeight: 20, marginRight: 28 },
});
