import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, View } from 'react-native';

import type { CarSearchHit, SavedMark } from '@/api/records';
import { CardButton } from '@/components/buttons/CardButton';
import { ListingPicture } from '@/components/media/ListingPicture';
import { openCar } from '@/kits/cars/cards/openCar';
import { useStore } from '@/store';
import { useSaved } from '@/store/useSaved';
import { Colors } from '@/theme';
import { formatCurrency, fullCarTitle } from '@/utils/format';

import { styles } from './ResultItem.styles';

export function ResultItem({ car: { _id, _source: car } }: { car: CarSearchHit }) {
  const carId = car.car_id ?? _id;
  const { doors, engine, badges = [] } = car;
  const badge = badges.at(-1);
  const open = () => openCar({ _id: carId, _source: car });
  return (
    <Pressable accessible={false} tabIndex={-1} style={styles.card} onPress={open}>
      <ListingPicture source={car.image} style={styles.picture}>
        {badge && <Text style={styles.badge}>{badge === 'deal' ? 'Great Deal' : badge}</Text>}
      </ListingPicture>
      <View style={styles.texts}>
        <View style={styles.row}>
          <Pressable role="link" style={styles.titleBox} onPress={open}>
            <Text style={styles.title} numberOfLines={1}>
              {fullCarTitle(car)}
            </Text>
          </Pressable>
          <SaveButton carId={carId} list="wishlist" marks={car.wishlist} />
          <SaveButton carId={carId} list="cart" marks={car.cart} />
        </View>
        <Text style={styles.fact} numberOfLines={1}>
          {[doors && `${doors}dr`, engine].filter(Boolean).join(' ')}
        </Text>
        <View style={styles.row}>
          <Text style={styles.fact}>{car.odometer ?? 0} km</Text>
          <Text style={styles.price}>{car.price ? formatCurrency(car.price) : 'N/A'}</Text>
        </View>
      </View>
    </Pressable>
  );
}

const buttons = {
  wishlist: { icon: 'heart', name: 'wishlist' },
  cart: { icon: 'cart', name: 'cart' },
} as const;

interface SaveButtonProps {
  carId: string;
  list: keyof typeof buttons;
  /** Everybody's; the user's own is told by the address. */
  marks?: SavedMark[];
}

function SaveButton({ carId, list, marks = [] }: SaveButtonProps) {
  const email = useStore((state) => state.user.user?.email);
  const mark = email ? marks.find((entry) => entry.email === email) : undefined;
  const { saved, busy, toggle } = useSaved(carId, { list, mark });
  const { icon, name } = buttons[list];
  return (
    <CardButton label={saved ? `Remove from ${name}` : `Add to ${name}`} busy={busy} onPress={() => toggle()}>
      <Ionicons name={saved ? icon : `${icon}-outline`} size={20} color={saved ? Colors.red : Colors.black} />
    </CardButton>
  );
}
