/*
 * Draws one search hit as a pressable card: the picture on top, then name, type and place on one
 * line each. It keeps no state, and a press opens the details by the hit's _id.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, useWindowDimensions, View } from 'react-native';

import type { ServiceSearchHit } from '@/api/records';
import { ListingPicture } from '@/components/media/ListingPicture';
import { navigate } from '@/shell/navigation';
import { Colors } from '@/theme';

import { mapSearchStyles as styles } from './mapSearchStyles';

/** The card of a service over the map. */
export function Item({ item: { _id: id, _source: service } }: { item: ServiceSearchHit }) {
  // Read from the hook, so the card follows a turned or resized window; a width of 400 gives a
  // card of 320.
  const { width } = useWindowDimensions();
  const { city, state, zipCode } = service.locationData ?? {};
  // Empty parts are dropped at both levels, so no stray comma or space is left: city 'Pune' alone
  // gives 'Pune', state 'TS' with zip '500014' gives 'TS 500014', and nothing at all gives an
  // empty string.
  const place = [city, [state, zipCode].filter(Boolean).join(' ')].filter(Boolean).join(', ');
  return (
    <Pressable
      role="link"
      style={[styles.card, { width: width * 0.8 }]}
      onPress={() => navigate('ServiceDetails', { id })}
    >
      <ListingPicture source={service.image} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {service.name}
        </Text>
        <Text style={styles.type} numberOfLines={1}>
          {service.serviceType}
        </Text>
        <View style={styles.place}>
          <Ionicons name="location" size={16} color={Colors.purple} />
          <Text style={styles.placeText} numberOfLines={1}>
            {place}
          </Text>
        </View>
      </View>
    </Pressable>
  );
}
