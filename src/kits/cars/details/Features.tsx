import Ionicons from '@expo/vector-icons/Ionicons';
import { Text, View } from 'react-native';

import type { CarListing, Equipment } from '@/api/records';
import { Collapsible } from '@/components/page/Collapsible';
import { Colors } from '@/theme';

import { equipmentGroups } from './equipmentGroups';
import { styles } from './Features.styles';

/** The car's equipment, by groups that open and close one by one. */
export function Features({ car: { equipments = [] } }: { car: CarListing }) {
  if (equipments.length === 0) return <Text style={styles.none}>No Features Available</Text>;
  return (
    <View>
      {equipmentGroups(equipments).map(({ name, items }) => (
        <Collapsible key={name} title={name} style={styles.group}>
          {items.map((item, index) => (
            <Feature key={index} item={item} />
          ))}
        </Collapsible>
      ))}
    </View>
  );
}

const Feature = ({ item: { name, type, value, selected } }: { item: Equipment }) => (
  <View style={styles.feature}>
    <Text style={styles.name}>{name}</Text>
    {type === 'string' ? (
      <Text style={styles.value}>{value}</Text>
    ) : (
      <View accessible role="img" aria-label={selected ? 'Yes' : 'No'}>
        <Ionicons
          name={selected ? 'checkmark-circle' : 'close-circle'}
          size={22}
          color={selected ? Colors.lightGreen : Colors.red}
        />
      </View>
    )}
  </View>
);
