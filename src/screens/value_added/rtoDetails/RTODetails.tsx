import { StyleSheet, Text, View } from 'react-native';

import { Section } from '@/components/page/Section';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Fonts, Texts } from '@/theme';

const shown = (text?: string) => text || 'N/A';

/** What the registration office knows about a vehicle, as it says it. */
export function RTODetails({ route: { params: vehicle } }: ScreenProps<'RTODetails'>) {
  return (
    <Page title="RTO Details" showNotifications={false} textOnly>
      <Section>
        <Text role="heading" style={styles.maker}>
          {shown(vehicle.maker)}
        </Text>
      </Section>
      <Section style={styles.facts}>
        <Text style={styles.value}>{shown(vehicle.registrationNumber)}</Text>
        <Text style={styles.value}>Registered On: {shown(vehicle.registrationDate)}</Text>
        <Text style={styles.value}>Registered RTO: {shown(vehicle.registrationLocation)}</Text>
      </Section>
      <Section title="Vehicle Details" style={styles.facts}>
        {/* The office doesn't tell it. */}
        <Fact label="Colour:" />
        <Fact label="Fuel Type:" value={vehicle.fuelType} />
        <Fact label="Emission Norms:" value={vehicle.pollutionNorms} />
        <Fact label="Engine No:" value={vehicle.engineNumber} />
        <Fact label="Chassis No:" value={vehicle.chassisNumber} />
      </Section>
      <Section title="Documentation">
        <Fact label="Insurance Details:" value={vehicle.insuranceDetails} />
      </Section>
      <Section title="Important dates" style={styles.columns}>
        <Fact half label="Manufactured in:" value={vehicle.registrationDate?.slice(-4)} />
        <Fact half label="Insurance Expiry:" value={vehicle.insuranceUpto} />
        <Fact half label="Fitness upto:" value={vehicle.fitUpto} />
        <Fact half label="Tax upto:" value={vehicle.taxUpto} />
        <Fact half label="Pollution upto:" value={vehicle.pollutionControlValidity} />
      </Section>
      <Section title="Other Info">
        <Fact label="RC status:" value={vehicle.status} />
      </Section>
    </Page>
  );
}

interface FactProps {
  label: string;
  value?: string;
  /** Another one stands beside it. */
  half?: boolean;
}

const Fact = ({ label, value, half = false }: FactProps) => (
  <View style={half && styles.half}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{shown(value)}</Text>
  </View>
);

const styles = StyleSheet.create({
  maker: { ...Texts.headline, color: Colors.labelColor },
  facts: { gap: 10 },
  columns: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  half: { width: '50%', paddingRight: 8 },
  label: { ...Texts.note, color: Colors.lightText },
  value: { ...Texts.row, ...Fonts.fontMedium, color: Colors.darkText },
});
