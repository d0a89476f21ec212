import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { ServiceListing, ServicePrice } from '@/api/records';
import { Fact } from '@/components/page/Fact';
import { PageTabs } from '@/components/page/PageTabs';
import { Colors, Shadows, Texts } from '@/theme';
import { formatCurrency } from '@/utils/format';
import { servicePrice } from '@/utils/prices';

import { addressOf } from './addressOf';
import { BusinessDetails } from './BusinessDetails';
import { CarImageSection } from './CarImageSection';
import { ServiceDetails } from './ServiceDetails';
import { ServiceReviews } from './ServiceReviews';

const tabs = [
  { text: 'Service Details', Contents: ServiceDetails },
  { text: 'Business Details', Contents: BusinessDetails },
  { text: 'Reviews', Contents: ServiceReviews },
];

/** All that is told about a service, on its page and in its provider's preview. */
export function ServiceBody({ service }: { service: ServiceListing }) {
  const { name, views = 0, serviceType, priceType, priceList = [] } = service;
  const price = servicePrice(service);
  return (
    <>
      <CarImageSection serviceItem={service} />
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text role="heading" style={styles.name}>
            {name}
          </Text>
          <Fact icon="eye-outline">{views} Views</Fact>
        </View>
        <View style={styles.line}>
          <Fact icon="location" long>
            {addressOf(service)}
          </Fact>
          <Fact icon="construct" long>
            {serviceType}
          </Fact>
        </View>
        {price !== undefined && <Text style={styles.price}>{price}</Text>}
      </View>
      {priceType === 'Multi' && priceList.length > 0 && <PriceList prices={priceList} />}
      <PageTabs tabs={tabs} contents={{ service }} />
    </>
  );
}

const PriceList = ({ prices }: { prices: ServicePrice[] }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.prices}>
    {prices.map(({ name, description, price }, index) => (
      <View key={index} style={styles.card}>
        <Text style={styles.item}>{name}</Text>
        <Text style={styles.description}>{description}</Text>
        <Text style={styles.item}>{formatCurrency(price)}</Text>
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  facts: { gap: 10, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  name: { ...Texts.title, flex: 1, maxWidth: '70%', color: Colors.labelColor },
  price: { ...Texts.headline, color: Colors.labelColor },
  prices: { gap: 12, paddingHorizontal: 16, paddingTop: 2, paddingBottom: 16 },
  card: { gap: 4, padding: 12, borderRadius: 12, backgroundColor: Colors.white, ...Shadows.card },
  item: { ...Texts.label, color: Colors.labelColor },
  description: { ...Texts.caption, maxWidth: 120, color: Colors.lightText },
});
