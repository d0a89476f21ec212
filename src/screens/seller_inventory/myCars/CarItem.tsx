import { StyleSheet, Text, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { ActionCard } from '@/components/lists/ActionCard';
import { navigate } from '@/shell/navigation';
import { Colors, Fonts, Texts } from '@/theme';

interface CarItemProps {
  item: CarListing;
  /** Shows the icons of the actions that are given. */
  showOptions?: boolean;
  deleteItem?: () => void;
  showOffer?: () => void;
  showOrder: () => void;
}

export function CarItem({ item, showOptions = false, deleteItem, showOffer, showOrder }: CarItemProps) {
  const { carId, attributes, thumbnail, price } = item;
  const { year, make, model, trim, sold } = attributes ?? {};
  const title = make
    ? `${[year, make].filter(Boolean).join(' ')}\n${[model, trim].filter(Boolean).join(' ')}`
    : 'Car Has Been Removed';
  return (
    <ActionCard
      title={title}
      source={thumbnail}
      onPress={() => navigate('CarUpload', { carId })}
      actions={
        showOptions
          ? [
              deleteItem && { text: 'Delete', icon: 'trash', color: Colors.red, onPress: deleteItem },
              showOffer && { text: 'Offers', icon: 'pricetag', color: Colors.blue, onPress: showOffer },
              sold && { text: 'Order', icon: 'document-text', color: Colors.green, onPress: showOrder },
            ]
          : []
      }
    >
      <View style={styles.row}>
        {price?.buy_now_price !== undefined && <Text style={styles.price}>₹ {price.buy_now_price}</Text>}
        {sold && <Text style={styles.sold}>Sold</Text>}
      </View>
    </ActionCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  price: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.gradient_primary },
  sold: {
    ...Texts.fine,
    ...Fonts.fontMedium,
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: '#C62828',
  },
});
