import Ionicons from '@expo/vector-icons/Ionicons';
import type { PropsWithChildren, ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { AUTOMATIC_IMAGE, MANUAL_IMAGE, SCOOTER_ICON } from '@/assets';
import { Motorbike } from '@/assets/drawings/Motorbike';
import { Image } from '@/components/media/Image';
import { useStore } from '@/store';
import { changeFilter } from '@/store/askForCars';
import { Colors, Fonts, Texts } from '@/theme';

import { Pill } from './Pill';

const Facet = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.facet}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <View style={styles.row}>{children}</View>
  </View>
);

/** The plans that a car can be promoted by. */
export function Badges() {
  const chosen = useStore((state) => state.search.filters.badges);
  const plans = useStore((state) => state.subscriptions.combinedList);
  const shown = plans.filter(({ subType, visible }) => subType === 'car' && visible);
  return (
    <View style={styles.row}>
      {shown.map(({ type, name = type, color }) => (
        <Pill
          key={type}
          text={name}
          color={color}
          chosen={type === chosen}
          onPress={() => changeFilter({ badges: type === chosen ? '' : type })}
        />
      ))}
    </View>
  );
}

export function OwnerType() {
  const chosen = useStore((state) => state.search.filters.ownerType);
  const pill = (text: string, type: 'user' | 'dealer') => (
    <Pill
      text={text}
      chosen={type === chosen}
      onPress={() => changeFilter({ ownerType: type === chosen ? '' : type })}
    />
  );
  return (
    <Facet title="Owner Type">
      {pill('Direct Owner', 'user')}
      {pill('Partner', 'dealer')}
    </Facet>
  );
}

export function VehicleType() {
  const chosen = useStore((state) => state.search.filters.vehicleTypes);
  const pill = (text: string, type: string, icon: (color: string) => ReactNode) => (
    <Pill
      text={text}
      icon={icon}
      chosen={chosen.includes(type)}
      onPress={() =>
        changeFilter({
          vehicleTypes: chosen.includes(type) ? chosen.filter((other) => other !== type) : [...chosen, type],
        })
      }
    />
  );
  return (
    <Facet title="Vehicle Type">
      {pill('Car', 'car', (color) => (
        <Ionicons name="car-sport" size={20} color={color} />
      ))}
      {pill('Bike', 'bike', (color) => (
        <Motorbike size={22} color={color} />
      ))}
      {pill('Scooter', 'scooter', (color) => (
        <Image source={SCOOTER_ICON} tintColor={color} style={styles.scooter} contentFit="contain" />
      ))}
    </Facet>
  );
}

export function Transmission() {
  const chosen = useStore((state) => state.search.filters.transmission);
  const tile = (name: string, picture: number) => {
    const isChosen = name.toLowerCase() === chosen.toLowerCase();
    const ink = isChosen ? Colors.white : Colors.black;
    return (
      <Pressable
        role="radio"
        aria-checked={isChosen}
        aria-label={name}
        style={[styles.tile, isChosen && styles.chosenTile]}
        onPress={() => changeFilter({ transmission: name })}
      >
        <Image source={picture} tintColor={ink} style={styles.gearbox} contentFit="contain" />
        <Text style={[styles.tileText, { color: ink }]}>{name}</Text>
      </Pressable>
    );
  };
  return (
    <Facet title="Transmission">
      {tile('Manual', MANUAL_IMAGE)}
      {tile('Automatic', AUTOMATIC_IMAGE)}
    </Facet>
  );
}

const styles = StyleSheet.create({
  facet: { gap: 10 },
  title: { ...Texts.row, ...Fonts.fontBold, color: Colors.labelColor },
  row: { flexDirection: 'row', gap: 10 },
  scooter: { width: 22, height: 22 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 6,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  chosenTile: { backgroundColor: Colors.primary_Color, borderColor: Colors.primary_Color },
  gearbox: { width: 50, height: 50 },
  tileText: { ...Texts.note, ...Fonts.fontMedium },
});
