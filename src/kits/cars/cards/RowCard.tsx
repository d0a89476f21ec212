import { View } from 'react-native';

import { ListingPicture } from '@/components/media/ListingPicture';

import { BadgeComponent } from '../badges/BadgeComponent';
import { SellerChips } from '../badges/SellerChips';
import type { LayoutProps } from './CarCard';
import { Amount, BuyerHeart, CardTitle, EmiLine, Facts, TestDriveChip } from './CardParts';
import { styles as cardStyles } from './CardParts.styles';
import { kilometres } from './cardRules';
import { styles } from './RowCard.styles';
import { RunNumber } from './RunNumber';
import { WhatsappButton } from './WhatsappButton';

/** The picture on the left, the texts on the right: the card of a grid, and a smaller one for strips. */
export function RowCard({ title, open, ...props }: LayoutProps) {
  const { item, type, cardType, showsBid = false, setSelectedBadge, carBottomSheetRef } = props;
  const car = item._source;
  const sheet = { setSelectedBadge, carBottomSheetRef };
  const inStrip = type === 'horizontal';

  return (
    <View style={styles.row}>
      <View style={inStrip ? styles.stripPictureColumn : styles.pictureColumn}>
        <ListingPicture
          source={car.image}
          style={[
            styles.picture,
            inStrip ? styles.stripPicture : styles.gridPicture,
            inStrip && showsBid && styles.stripAuctionPicture,
          ]}
        >
          <BadgeComponent badges={car.badges} type="card" fromBrowse {...sheet} />
          {cardType === 'auction' && <RunNumber number={car.runNumber} />}
        </ListingPicture>
      </View>
      <View style={styles.texts}>
        <CardTitle text={title} onPress={open} besideHeart />
        <Facts city={car.locationData?.city ?? 'Unknown'} distance={kilometres(car, ' Km')} />
        <Amount car={car} auction={showsBid} />
        {!inStrip && <SellerChips seller={car.seller} fromBrowse {...sheet} />}
        <View style={inStrip && styles.besideShare}>
          <EmiLine car={car} />
        </View>
        {!inStrip && (
          <View style={styles.lastLine}>
            <TestDriveChip {...props} />
          </View>
        )}
      </View>
      <View style={cardStyles.topRight}>
        <BuyerHeart {...props} />
      </View>
      <View style={cardStyles.bottomRight}>
        <WhatsappButton car={{ ...car, id: item._id }} />
      </View>
    </View>
  );
}
