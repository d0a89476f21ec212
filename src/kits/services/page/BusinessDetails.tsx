import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import type { ServiceListing } from '@/api/records';
import { ListingPicture } from '@/components/media/ListingPicture';
import { MapMarker, MapView } from '@/components/media/MapView';
import { Fact } from '@/components/page/Fact';
import { RowSection } from '@/components/page/Section';
import { CITY } from '@/kits/map/regions';
import { useCurrentLocation } from '@/platform/position';
import { Colors, Shadows, Texts } from '@/theme';

import { fullAddressOf } from './addressOf';

/** When the business is open, and where it is. */
export function BusinessDetails({ service }: { service: ServiceListing }) {
  const { businessLogo, businessHours = [], location } = service;
  const { height } = useWindowDimensions();
  const [device] = useCurrentLocation();
  const position = location && { latitude: location.lat, longitude: location.lon };
  const address = fullAddressOf(service);
  return (
    <View style={styles.tab}>
      <ListingPicture source={businessLogo} style={styles.logo} />
      <RowSection title="Business Hours">
        {businessHours.map(({ day, value }) => (
          <View key={day} style={styles.day}>
            <Text style={styles.text}>{day}</Text>
            <Text style={styles.text}>{value || 'Closed'}</Text>
          </View>
        ))}
      </RowSection>
      {position ? (
        <View style={[styles.map, { height: height * 0.4 }]}>
          <MapView
            // Another position is another map: nobody else can move this one.
            key={`${position.latitude} ${position.longitude}`}
            label="Map of the business"
            initialRegion={{ ...position, ...CITY }}
            device={device}
            movable={false}
          >
            <MapMarker position={position}>
              <View style={styles.marker}>
                <Text style={styles.address}>{address}</Text>
                <Ionicons name="location" size={36} color={Colors.red} />
              </View>
            </MapMarker>
          </MapView>
        </View>
      ) : (
        address !== '' && <Fact icon="location">{address}</Fact>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { gap: 20, padding: 16 },
  logo: { width: '100%', height: 180, aspectRatio: 'auto', borderRadius: 16 },
  day: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 10 },
  text: { ...Texts.text, color: Colors.darkText },
  map: { overflow: 'hidden', borderWidth: 1, borderColor: Colors.borderColor, borderRadius: 16 },
  marker: { width: 200, alignItems: 'center' },
  address: {
    ...Texts.caption,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 8,
    textAlign: 'center',
    color: Colors.darkText,
    backgroundColor: Colors.white,
    ...Shadows.floating,
  },
});
