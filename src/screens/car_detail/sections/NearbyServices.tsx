import { useQuery } from '@tanstack/react-query';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { CarListing, ServiceSearchHit } from '@/api/records';
import { serviceHit } from '@/api/records/services';
import { publicApi } from '@/api/request';
import { RowBoundary } from '@/components/lists/RowBoundary';
import { Loaded } from '@/components/states/Loaded';
import { ServiceCardList } from '@/kits/services/ServiceCardList';
import { SERVICE_HIT_FIELDS } from '@/store/buildServiceSearchQuery';
import { Colors, Fonts, Texts } from '@/theme';

async function findNear(location: CarListing['location']) {
  const { body } = await publicApi.post('services/search/doc', {
    locationData: { latitude: location?.latitude, longitude: location?.longitude },
    visible: true,
    size: 3,
    distance: '5km',
    source: SERVICE_HIT_FIELDS,
  });
  return required(listOf(serviceHit)(body?.hits?.hits));
}

/** Up to three services within 5 km of where the car stands. */
export function NearbyServices({ carItem: { carId, location } }: { carItem: CarListing }) {
  const services = useQuery({
    queryKey: ['car', carId, 'services', location],
    queryFn: () => findNear(location),
  });
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        Services to Look For
      </Text>
      <Loaded query={services} isEmpty={() => false} loading={<View style={styles.box} />}>
        {(found) => (found.length > 0 ? <Cards services={found} /> : <NothingFound />)}
      </Loaded>
    </View>
  );
}

const Cards = ({ services }: { services: ServiceSearchHit[] }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
    {services.map((service) => (
      <RowBoundary key={service._id} record={service}>
        <ServiceCardList item={service} />
      </RowBoundary>
    ))}
  </ScrollView>
);

const NothingFound = () => (
  <View style={styles.box}>
    <Text style={styles.none}>No Services Found</Text>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 10, paddingVertical: 16 },
  title: { ...Texts.heading, paddingHorizontal: 16, color: Colors.labelColor },
  cards: { paddingLeft: 16 },
  /** As high as a card, so that nothing moves when the cards arrive. */
  box: {
    height: 120,
    marginHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.lightBackground,
  },
  none: { ...Fonts.fontMedium, ...Fonts.small, color: Colors.gray },
});
