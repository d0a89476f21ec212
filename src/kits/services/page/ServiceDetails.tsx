import { StyleSheet, Text, View } from 'react-native';

import type { ServiceListing } from '@/api/records';
import { Image } from '@/components/media/Image';
import { Section } from '@/components/page/Section';
import { Colors, Texts } from '@/theme';

import { categoryPicture } from '../categoryPicture';

/** What the provider says of the service, and what else there is to have. */
export const ServiceDetails = ({ service }: { service: ServiceListing }) => {
  const { description, serviceTypes = [] } = service;
  return (
    <View style={styles.tab}>
      {description ? (
        <Section title="Service Details">
          <Text style={styles.text}>{description}</Text>
        </Section>
      ) : null}
      <Section title="Other Service Types" style={styles.types}>
        {serviceTypes.map((type) => (
          <View key={type} style={styles.type}>
            <Image source={categoryPicture(type)} style={styles.picture} contentFit="contain" />
            <Text style={styles.name}>{type}</Text>
          </View>
        ))}
      </Section>
    </View>
  );
};

const styles = StyleSheet.create({
  tab: { gap: 20, padding: 16 },
  text: { ...Texts.text, color: Colors.darkText },
  types: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingHorizontal: 0 },
  type: { width: '33.3%', alignItems: 'center', gap: 6, paddingHorizontal: 4 },
  picture: { width: 40, height: 40 },
  name: { ...Texts.caption, textAlign: 'center', color: Colors.darkText },
});
