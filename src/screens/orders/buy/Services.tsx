import { ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  SERVICE_DETAILING,
  SERVICE_INSPECTION,
  SERVICE_MECHANIC,
  SERVICE_OIL,
  SERVICE_TRANSPORT,
  SERVICE_TYRE,
} from '@/assets';
import { Image } from '@/components/media/Image';
import { END_SPACE } from '@/components/page/floating';
import { StepBar, type StepExit } from '@/components/page/StepBar';
import { S3_URL } from '@/config';
import { Colors, Fonts, Shadows, Texts } from '@/theme';

const services = [
  { name: 'Oil Change', picture: 'oil', icon: SERVICE_OIL },
  { name: 'Tire Repair', picture: 'tyre', icon: SERVICE_TYRE },
  { name: 'Engine Inspection', picture: 'inspection', icon: SERVICE_INSPECTION },
  { name: 'Mechanical Maintenance', picture: 'garage', icon: SERVICE_MECHANIC },
  { name: 'Detailing', picture: 'detailing', icon: SERVICE_DETAILING },
  { name: 'Transport', picture: 'transport', icon: SERVICE_TRANSPORT },
];

interface ServicesProps {
  loading: boolean;
  nextStep: () => void;
  exit: StepExit;
}

/** Tells the buyer what can be had for the car. */
export const Services = ({ loading, nextStep, exit }: ServicesProps) => (
  <View style={styles.page}>
    {/* With nothing to press in it, the page itself takes the focus: arrow keys scroll it. */}
    <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
      <View style={styles.card}>
        <Text role="heading" style={styles.heading}>
          Access local service providers in your area.
        </Text>
        <Text style={styles.text}>Save money by servicing your vehicle locally.</Text>
        {services.map(({ name, picture, icon }) => (
          <View key={name} style={styles.row}>
            <Image source={`${S3_URL}assets/buy/services/${picture}.png`} style={styles.picture} />
            <View style={styles.service}>
              <Image source={icon} style={styles.icon} />
              <Text style={styles.name}>{name}</Text>
            </View>
          </View>
        ))}
      </View>
    </ScrollView>
    <StepBar ready loading={loading} onAction={nextStep} exit={exit} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 16, paddingBottom: END_SPACE },
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
  heading: { ...Texts.title, textAlign: 'center', color: Colors.labelColor },
  text: { ...Texts.text, textAlign: 'center', color: Colors.lightText },
  row: {
    flexDirection: 'row',
    height: 120,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 12,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
  service: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 8 },
  icon: { width: 48, height: 48 },
  name: { ...Fonts.fontSemiBold, ...Fonts.sub2, textAlign: 'center', color: Colors.darkText },
});
