import Ionicons from '@expo/vector-icons/Ionicons';
import type { PropsWithChildren } from 'react';
import { Text, View } from 'react-native';

import type { CarListing } from '@/api/records';
import {
  DETAIL_CAR,
  DETAIL_ENGINE,
  DETAIL_FUEL,
  DETAIL_OWNERSHIP,
  DETAIL_SEAT,
  DETAIL_TEAM,
  DETAIL_TRANSMISSION,
  DETAIL_VIN,
  SCOOTER_ICON,
} from '@/assets';
import { Motorbike } from '@/assets/drawings/Motorbike';
import { ColourSwatch } from '@/components/fields/ColourSwatch';
import { Image } from '@/components/media/Image';
import { ListingPicture } from '@/components/media/ListingPicture';
import { Colors } from '@/theme';

import { bodyPicture, colourOf, insuranceText } from './attributes';
import { styles } from './CarDeails.styles';

/** What the car is: its maker, ten facts and its number. */
export function CarDeails({ car: { attributes = {}, vin, vehicle_type } }: { car: CarListing }) {
  const { type, trim, engine, fuel_type, ownership_type, owners, condition, transmission } = attributes;
  const colour = colourOf(attributes.exterior_color);
  const maker = attributes.make?.toLowerCase().split(' ')[0];
  return (
    <View style={styles.page}>
      <View style={styles.band}>
        <ListingPicture source={maker && `carmakes/${maker}.png`} fit="contain" style={styles.logo} />
      </View>
      <View style={styles.grid}>
        <Cell label="Body Type" value={type} picture={vehicle_type === 'scooter' ? SCOOTER_ICON : undefined}>
          {vehicle_type === 'bike' ? (
            <Motorbike size={90} color={Colors.labelColor} />
          ) : (
            <Image source={bodyPicture(type)} style={styles.body} contentFit="fill" />
          )}
        </Cell>
        <Cell label="Variant" value={trim} picture={DETAIL_SEAT} />
        <Cell label="Insurance" value={insuranceText(attributes)}>
          <Ionicons name="document-text-outline" size={80} color={Colors.labelColor} />
        </Cell>
        <Cell label="Engine" value={engine} picture={DETAIL_ENGINE} />
        <Cell label="Exterior Color" value={attributes.exterior_color}>
          {colour && <ColourSwatch colour={colour} size={83} />}
        </Cell>
        <Cell label="Fuel Type" value={fuel_type} picture={DETAIL_FUEL} />
        <Cell label="Ownership Type" value={ownership_type} picture={DETAIL_OWNERSHIP} />
        <Cell label="Owners" value={owners} picture={DETAIL_TEAM} />
        <Cell label="Condition" value={condition} picture={DETAIL_CAR} />
        <Cell label="Transmission" value={transmission} picture={DETAIL_TRANSMISSION} />
      </View>
      <View style={styles.number}>
        <Text style={styles.label}>Vehicle Number</Text>
        <Image source={DETAIL_VIN} style={styles.numberPicture} contentFit="contain" />
        <Text style={styles.value}>{vin}</Text>
      </View>
    </View>
  );
}

interface CellProps {
  label: string;
  value?: string | number;
  picture?: number;
}

const Cell = ({ label, value, picture, children }: PropsWithChildren<CellProps>) => (
  <View style={styles.cell}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.pictureBox}>
      {picture ? <Image source={picture} style={styles.picture} contentFit="contain" /> : children}
    </View>
    <Text style={styles.value}>{value || 'N/A'}</Text>
  </View>
);
