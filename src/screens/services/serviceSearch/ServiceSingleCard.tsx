import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import type { ServiceSearchHit } from '@/api/records';
import { ListingPicture } from '@/components/media/ListingPicture';
import { Fact } from '@/components/page/Fact';
import { navigate } from '@/shell/navigation';
import { Colors, Shadows, Texts } from '@/theme';
import { capitalize } from '@/utils/format';

/** A service in the list of results: a press opens its page. */
export function ServiceSingleCard({ item: { _id: id, _source: service } }: { item: ServiceSearchHit }) {
  const { height } = useWindowDimensions();
  const { name = '', image, serviceType, locationData = {} } = service;
  const { address, city, state, country } = locationData;
  return (
    <Pressable role="link" style={styles.card} onPress={() => navigate('ServiceDetails', { id })}>
      <ListingPicture source={image} style={[styles.picture, { height: height * 0.3 }]} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={2}>
          {capitalize(name)}
        </Text>
        <Fact icon="location">{[address, city, state, country].filter(Boolean).join(' ')}</Fact>
        <Fact icon="construct">{serviceType}</Fact>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { margin: 10, borderRadius: 16, overflow: 'hidden', backgroundColor: Colors.white, ...Shadows.card },
  picture: { width: '100%', aspectRatio: 'auto' },
  texts: { gap: 6, padding: 14 },
  name: { ...Texts.heading, color: Colors.labelColor },
});
