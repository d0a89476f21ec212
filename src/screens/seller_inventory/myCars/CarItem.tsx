import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { CardButton } from '@/components/buttons/CardButton';
import { PictureRow } from '@/components/lists/PictureRow';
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
    <PictureRow
      source={thumbnail}
      title={title}
      onPress={() => navigate('CarUpload', { carId })}
      aside={
        showOptions && (
          <View style={styles.options}>
            {deleteItem && <Option label="Delete" icon="trash" color={Colors.red} onPress={deleteItem} />}
            {showOffer && <Option label="Offers" icon="pricetag" color={Colors.blue} onPress={showOffer} />}
            {sold && <Option label="Order" icon="document-text" color={Colors.green} onPress={showOrder} />}
          </View>
        )
      }
    >
      <View style={styles.row}>
        {price?.buy_now_price !== undefined && <Text style={styles.price}>$ {price.buy_now_price}</Text>}
        {sold && <Text style={styles.sold}>Sold</Text>}
      </View>
    </PictureRow>
  );
}

interface OptionProps {
  label: string;
  icon: ComponentProps<typeof Ionicons>['name'];
  color: string;
  onPress: () => void;
}

const Option = ({ label, icon, color, onPress }: OptionProps) => (
  <CardButton label={label} style={{ backgroundColor: color }} onPress={onPress}>
    <Ionicons name={icon} size={16} color={Colors.white} />
  </CardButton>
);

const styles = StyleSheet.create({
  options: { justifyContent: 'center', gap: 8, paddingRight: 10 },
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
