/*
 * Draws one car as a low, wide card: picture on the left, title, facts, price and seller chips
 * beside it, and the WhatsApp button laid over the corner. A press on the card and one on its
 * title both open the car. The card itself is hidden from screen readers and the tab order, which
 * leaves the title as their way in.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { CarSearchHit } from '@/api/records';
import { ListingPicture } from '@/components/media/ListingPicture';
import { BadgeComponent } from '@/kits/cars/badges/BadgeComponent';
import { DirectOwner, VerifiedSeller } from '@/kits/cars/badges/SellerChips';
import { Amount, CardTitle, Facts } from '@/kits/cars/cards/CardParts';
import { styles as cardStyles } from '@/kits/cars/cards/CardParts.styles';
import { kilometres, untilTheEnd } from '@/kits/cars/cards/cardRules';
import { openCar } from '@/kits/cars/cards/openCar';
import { WhatsappButton } from '@/kits/cars/cards/WhatsappButton';
import { generateShortDescription } from '@/utils/format';

/** The card of a car over the map. */
export function MapCarCard({ item }: { item: CarSearchHit }) {
  // Sizes follow the window: at a width of 400 the card is 332 wide and at least 180 high, and
  // longer texts can make it higher.
  const { width } = useWindowDimensions();
  // The record doesn't supply the id that the WhatsApp button is given; that is taken from the hit
  // around it.
  const car = item._source;
  const open = () => openCar(item);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={[cardStyles.card, styles.card, { width: width * 0.83, minHeight: width * 0.45 }]}
      onPress={open}
    >
      <ListingPicture source={car.image} style={styles.picture}>
        <BadgeComponent badges={car.badges} type="card" fromBrowse disabledBottomsheet />
      </ListingPicture>
      <View style={styles.texts}>
        <CardTitle text={generateShortDescription(item, 20)} onPress={open} besideHeart />
        <Facts city={car.locationData?.city} distance={kilometres(car, 'Km')} />
        <Amount {...untilTheEnd(car)} />
        <View style={styles.seller}>
          <VerifiedSeller type={car.seller?.verified} fromBrowse />
          <DirectOwner type={car.seller?.type} fromBrowse />
        </View>
      </View>
      <View style={cardStyles.topRight}>
        <WhatsappButton car={{ ...car, id: item._id }} />
      </View>
    </Pressable>
  );
}

/**
 * `card` comes after the shared card style in the array, so its row direction and zero vertical
 * margin win. The least height of `seller` keeps that line's room when no chip stands in it.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', marginVertical: 0 },
  picture: { width: '41%', aspectRatio: 'auto', margin: 7, borderRadius: 10 },
  texts: { flex: 1, justifyContent: 'center', gap: 6, paddingVertical: 8, paddingRight: 4 },
  seller: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4, minHeight: 20 },
});
