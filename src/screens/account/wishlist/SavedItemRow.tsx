import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, View } from 'react-native';

import type { WishlistEntry } from '@/api/records';
import { CardButton } from '@/components/buttons/CardButton';
import { UIButton } from '@/components/buttons/UIButton';
import { ListingPicture } from '@/components/media/ListingPicture';
import { CardTitle } from '@/kits/cars/cards/CardParts';
import { savedTitle } from '@/kits/cars/cards/cardRules';
import { openSaved } from '@/kits/cars/cards/openSaved';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { store, useStore, useStoreDispatch } from '@/store';
import { addToCartRequest } from '@/store/cart';
import { Colors } from '@/theme';
import { formatCurrency } from '@/utils/format';

import { styles } from './SavedItemRow.styles';

interface SavedItemRowProps {
  entry: WishlistEntry;
  onRemove: () => void;
}

/** A saved car or service, with what can be done with it. */
export function SavedItemRow({ entry, onRemove }: SavedItemRowProps) {
  const { itemId, itemType, item, image } = entry;
  const dispatch = useStoreDispatch();
  const adding = useStore((state) => state.cart.busy.includes(itemId));
  const isCar = itemType === 'car';
  const price = isCar ? Number(item?.price?.buy_now_price) : 0;

  const open = () => openSaved(entry);
  const addToCart = () => {
    if (store.getState().cart.busy.includes(itemId)) return;
    const saved = { itemId, itemType };
    dispatch(addToCartRequest(saved, () => logEvent('add_to_cart', ScreenNames.BUYER_WISHLIST, saved)));
  };

  return (
    <Pressable accessible={false} tabIndex={-1} style={styles.card} onPress={open}>
      <ListingPicture source={isCar ? item?.thumbnail : image} style={styles.picture} />
      <View style={styles.texts}>
        <CardTitle text={savedTitle(entry, true)} onPress={open} besideHeart />
        {price > 0 && <Text style={styles.price}>{formatCurrency(price)}</Text>}
        <View style={styles.foot}>
          <Text style={[styles.stock, !item && styles.gone]}>{item ? 'In Stock' : 'Out of Stock'}</Text>
          <UIButton
            text="Add To Cart"
            loading={adding}
            disabled={adding || !item}
            containerStyle={styles.button}
            textStyle={styles.buttonText}
            onPress={addToCart}
          />
        </View>
      </View>
      <View style={styles.corner}>
        <CardButton label="Remove from wishlist" onPress={onRemove}>
          <Ionicons name="close" size={20} color={Colors.darkGrey} />
        </CardButton>
      </View>
    </Pressable>
  );
}
