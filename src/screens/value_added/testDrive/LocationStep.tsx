import Ionicons from '@expo/vector-icons/Ionicons';
import type { Dispatch, SetStateAction } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { ChoiceButtons } from '@/components/buttons/ChoiceButtons';
import { TextLink } from '@/components/buttons/TextLink';
import { CustomInput } from '@/components/fields/CustomInput';
import type { PickedAddress } from '@/components/media/useMapAddress';
import { AddressBox } from '@/kits/listing/location/AddressBox';
import { NO_PLACE } from '@/kits/map/regions';
import type { GeoPoint } from '@/platform/position';
import { navigate } from '@/shell/navigation';
import { Colors, Texts } from '@/theme';

import { addressLine } from '../drives/addressLine';
import type { Draft } from './draft';

const QUESTION = 'Do you want test drive at your home?';
const places = [
  { value: 'Mylocation', text: 'My Location' },
  { value: 'Carlocation', text: 'Car Location' },
] as const;

interface LocationStepProps {
  draft: Draft;
  change: (changed: Partial<Draft>) => void;
  setAddress: Dispatch<SetStateAction<PickedAddress>>;
  /** Where it stands. */
  car: Pick<CarListing, 'location' | 'locationData'>;
}

export const LocationStep = ({ draft, change, setAddress, car }: LocationStepProps) => (
  <View style={styles.step}>
    <Text style={styles.question}>{QUESTION}</Text>
    <ChoiceButtons
      label={QUESTION}
      options={places}
      value={draft.place}
      onChange={(place) => change({ place })}
    />
    {draft.place === 'Mylocation' ? (
      <>
        <Text style={styles.label}>Enter your location</Text>
        <AddressBox
          region={NO_PLACE}
          currentAddress={draft.address}
          setcurrentAddress={setAddress}
          location={car.location}
          mapHeight={32}
          mapWidth={90}
        />
        <CustomInput
          value={draft.houseNo}
          placeholder="Flat / House Mo / Floor / Building"
          onChangeText={(houseNo) => change({ houseNo })}
        />
        <CustomInput
          value={draft.area}
          placeholder="Area / Sector / Locality"
          onChangeText={(area) => change({ area })}
        />
      </>
    ) : (
      <>
        <Text style={styles.label}>You Will be Visiting Car Location for Test Drive</Text>
        <View style={styles.box}>
          <Text style={styles.address}>Address: {addressLine(car.locationData)}</Text>
          {car.location && <DirectionLink destination={car.location} />}
        </View>
      </>
    )}
  </View>
);

const DirectionLink = ({ destination }: { destination: GeoPoint }) => (
  <View style={styles.direction}>
    <Ionicons aria-hidden name="navigate" size={16} color={Colors.blue} />
    <TextLink
      style={Texts.text}
      onPress={() => navigate('MapsDirection', { destinationsCords: destination })}
    >
      Get Direction
    </TextLink>
  </View>
);

const styles = StyleSheet.create({
  step: { gap: 12 },
  question: { ...Texts.heading, color: Colors.labelColor },
  label: { ...Texts.row, color: Colors.darkText },
  box: {
    gap: 10,
    padding: 14,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  address: { ...Texts.text, color: Colors.darkText },
  direction: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
