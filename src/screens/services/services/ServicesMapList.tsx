import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ServiceSearchHit } from '@/api/records';
import { Image } from '@/components/media/Image';
import { MapMarker } from '@/components/media/MapView';
import { hitPoint } from '@/kits/map/hitPoint';
import { categoryPicture } from '@/kits/services/categoryPicture';
import type { MapRegion } from '@/platform/heavy/map/MapView';
import { navigate } from '@/shell/navigation';
import { Colors, Texts } from '@/theme';

/** Names need room: they show once the map is close enough. */
const hasRoomForNames = (region?: MapRegion) =>
  region !== undefined && region.latitudeDelta < 0.005 && region.longitudeDelta < 0.005;

interface ServicesMapListProps {
  services: ServiceSearchHit[];
  /** Where the map stands. */
  region?: MapRegion;
}

/** The services on the map. */
export const ServicesMapList = ({ services, region }: ServicesMapListProps) =>
  services.map((item) => <Marker key={item._id} item={item} shouldShowLabel={hasRoomForNames(region)} />);

interface MarkerProps {
  item: ServiceSearchHit;
  shouldShowLabel: boolean;
}

function Marker({ item, shouldShowLabel }: MarkerProps) {
  const { _id: id, _source: service } = item;
  const position = hitPoint(item);
  /** Of the view as it is, with or without its name. */
  const [drawn, setDrawn] = useState<boolean>();
  const [loaded, setLoaded] = useState(false);
  return (
    position && (
      <MapMarker
        position={position}
        label={service.name}
        still={loaded && drawn === shouldShowLabel}
        centred
        onPress={() => navigate('ServiceDetails', { id })}
      >
        <View style={styles.marker} onLayout={() => setDrawn(shouldShowLabel)}>
          <Image
            captured
            source={categoryPicture(service.serviceType)}
            style={styles.picture}
            onLoadEnd={() => setLoaded(true)}
          />
          {shouldShowLabel && (
            <Text style={styles.name} numberOfLines={1}>
              {service.name}
            </Text>
          )}
        </View>
      </MapMarker>
    )
  );
}

const styles = StyleSheet.create({
  marker: { alignItems: 'center', maxWidth: 110 },
  picture: { width: 30, height: 30, borderRadius: 15, backgroundColor: Colors.white },
  name: { ...Texts.tiny, color: Colors.black },
});
