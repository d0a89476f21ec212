import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CardButton } from '@/components/buttons/CardButton';
import { ListingPicture } from '@/components/media/ListingPicture';
import { Colors } from '@/theme';

import { BadgeComponent } from '../badges/BadgeComponent';
import { SellerChips } from '../badges/SellerChips';
import type { LayoutProps } from './CarCard';
import { Amount, BuyerHeart, CardTitle, EmiLine, Facts, TestDriveChip } from './CardParts';
import { kilometres } from './cardRules';
import { WhatsappButton } from './WhatsappButton';

export function TallCard({ title, open, ...props }: LayoutProps) {
  const { item, setModalVisible, setSelectedBadge, carBottomSheetRef } = props;
  const car = item._source;
  const sheet = { setSelectedBadge, carBottomSheetRef };
  const pictureHeight = useWindowDimensions().height * 0.2;

  return (
    <>
      <ListingPicture source={car.image} style={[styles.picture, { height: pictureHeight }]}>
        <BadgeComponent badges={car.badges} {...sheet} />
      </ListingPicture>
      <View style={styles.body}>
        <CardTitle text={title} onPress={open} />
        <View style={styles.row}>
          <SellerChips seller={car.seller} fromBrowse {...sheet} />
          <BuyerHeart {...props} />
        </View>
        <View style={styles.divider} />
        <Facts city={car.locationData?.city ?? 'Unknown'} distance={kilometres(car, ' km')} />
        <View style={styles.row}>
          <Amount car={car} auction />
          <View style={styles.buttons}>
            <CardButton label="Calculate EMI" onPress={() => setModalVisible?.(true)}>
              <Ionicons name="calculator-outline" size={22} color={Colors.black} />
            </CardButton>
            <WhatsappButton car={{ ...car, id: item._id }} />
          </View>
        </View>
        <EmiLine car={car} />
        <View style={styles.end}>
          <TestDriveChip {...props} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 'auto', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  body: { flex: 1, justifyContent: 'space-between', gap: 6, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 28 },
  divider: { height: 1, backgroundColor: Colors.lightGray },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  end: { alignItems: 'flex-end' },
});
