/*
 * Draws one hit as a map marker, a round icon with the name beside it. The look comes from the
 * user's saved lists or else from the service type, and it also serves as the view's key. When the
 * look changes, the view is mounted anew and the marker is not still until onLayout has reported
 * the new look.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Text, View } from 'react-native';

import type { ServiceSearchHit } from '@/api/records';
import { MapMarker } from '@/components/media/MapView';
import { hitPoint } from '@/kits/map/hitPoint';
import { useSaved } from '@/store/useSaved';
import { Colors } from '@/theme';

import { mapSearchStyles as styles } from './mapSearchStyles';
import { iconOf } from './serviceIcons';

interface MarkerProps {
  item: ServiceSearchHit;
  onTop: boolean;
  onPress: () => void;
}

/** A service on the map: what it is, or that the user has put it aside. */
export function Marker({ item, onTop, onPress }: MarkerProps) {
  const { _id: id, _source: service } = item;
  const inCart = useSaved(id, { list: 'cart', itemType: 'service' }).saved;
  const isWish = useSaved(id, { itemType: 'service' }).saved;
  // The cart goes before the wish list, and that before the category: a 'Tire Service' in both
  // lists shows 'cart', in the wish list alone 'heart', and in neither 'disc'.
  const look = (inCart && 'cart') || (isWish && 'heart') || iconOf(service.serviceType);
  /** The look that a phone has drawn. */
  const [drawn, setDrawn] = useState<string>();
  // Without a point nothing is drawn; this is decided after all hooks have run, so their order
  // stays the same.
  const position = hitPoint(item);
  return (
    position && (
      <MapMarker
        position={position}
        label={service.name}
        onTop={onTop}
        still={drawn === look}
        onPress={onPress}
      >
        <View key={look} style={styles.marker} onLayout={() => setDrawn(look)}>
          <View style={styles.markerIcon}>
            {inCart || isWish ? (
              <Ionicons name={look} size={30} color={Colors.red} />
            ) : (
              <Ionicons name={look} size={20} color={Colors.green} />
            )}
          </View>
          <View style={styles.markerLabel}>
            <Text style={styles.markerText} numberOfLines={1}>
              {service.name}
            </Text>
          </View>
        </View>
      </MapMarker>
    )
  );
}
