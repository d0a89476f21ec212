import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import type { ServiceSearchHit } from '@/api/records';
import { ListingPicture } from '@/components/media/ListingPicture';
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
        <Fact icon="location" text={[address, city, state, country].filter(Boolean).join(' ')} />
        <Fact icon="construct" text={serviceType} />
      </View>
    </Pressable>
  );
}

const Fact = ({ icon, text }: { icon: ComponentProps<typeof Ionicons>['name']; text?: string }) => (
  <View style={styles.fact}>
    <Ionicons name={icon} size={18} color={Colors.lightText} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { margin: 10, borderRadius: 16, overflow: 'hidden', backgroundColor: Colors.white, ...Shadows.card },
  picture: { width: '100%', aspectRatio: 'auto' },
  texts: { gap: 6, padding: 14 },
  name: { ...Texts.heading, color: Colors.labelColor },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { ...Texts.text, flex: 1, color: Colors.lightText },
});
