import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { MAPS_PAGE_URL } from '@/config';
import { openLink } from '@/platform/openLink';
import { systemAlert } from '@/platform/systemAlert';
import { Colors, Texts } from '@/theme';
import { knownName } from '@/utils/names';

import type { LoadedChecklist } from './readChecklist';

const words = (...texts: (string | number | undefined)[]) => texts.filter(Boolean).join(' ');

/** Which car it is, where it stands, and whom to call there. */
export function InspectedCar({ car, seller }: Pick<LoadedChecklist, 'car' | 'seller'>) {
  const { attributes: { year, make, model, trim } = {}, locationData: place = {}, location } = car;
  const address = words(place.address, place.city, place.state, place.zipCode);
  const { dealerName, number } = seller ?? {};

  async function openMaps() {
    const spot = location ? `${location.latitude},${location.longitude}` : address;
    const opened = await openLink(`${MAPS_PAGE_URL}maps/search/?api=1&query=${encodeURIComponent(spot)}`);
    if (!opened) void systemAlert('Error', 'Google Maps is not available');
  }

  return (
    <View style={styles.car}>
      <Text style={styles.title}>{words(year, make, model, trim, car.vin)}</Text>
      <Text style={styles.text}>{address}</Text>
      <Line icon="navigate">
        <TextLink onPress={() => void openMaps()}>Get Directions</TextLink>
      </Line>
      <Text style={styles.text}>{dealerName || knownName(seller)}</Text>
      {number && (
        <Line icon="call">
          <TextLink aria-label={`Call ${number}`} onPress={() => void openLink(`tel:${number}`)}>
            {number}
          </TextLink>
        </Line>
      )}
    </View>
  );
}

interface LineProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  children: ReactNode;
}

const Line = ({ icon, children }: LineProps) => (
  <View style={styles.line}>
    <Ionicons name={icon} size={18} color={Colors.blue} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  car: { gap: 6 },
  title: { ...Texts.heading, color: Colors.labelColor },
  text: { ...Texts.text, flexShrink: 1, color: Colors.darkText },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
});
