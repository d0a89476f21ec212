import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Image } from '@/components/media/Image';
import { FiltersDropdown } from '@/components/page/FiltersDropdown';
import { categoryPicture } from '@/kits/services/categoryPicture';
import { useStore } from '@/store';
import { changeServiceFilter } from '@/store/askForServices';
import { Colors, Texts } from '@/theme';
import { capitalize } from '@/utils/format';

const inCapitals = (name: string) => name.split(' ').map(capitalize).join(' ');

/** The kinds of services, of which any number can be chosen. */
export function ServiceTypes() {
  const { width } = useWindowDimensions();
  const { filters, searchTerm } = useStore((state) => state.servicesSearch);
  const types = filters.serviceTypes;
  const press = (name: string) =>
    changeServiceFilter({
      serviceTypes: types.map((entry) =>
        entry.item.serviceName === name ? { ...entry, isSelected: !entry.isSelected } : entry,
      ),
    });

  // The word that is looked for has a chip above the list.
  const chips = types
    .filter(
      ({ item, isSelected }) => isSelected && item.serviceName.toLowerCase() !== searchTerm.toLowerCase(),
    )
    .map(({ item: { serviceName } }) => ({
      text: inCapitals(serviceName),
      onPress: () => press(serviceName),
    }));
  const side = width * 0.19;
  return (
    <FiltersDropdown dropDownTitle="Service Types" chips={chips} expandedFilter>
      <View style={[styles.tiles, { columnGap: width / 25 }]}>
        {types.map(({ item: { serviceName }, isSelected }) => (
          <Pressable
            key={serviceName}
            role="checkbox"
            aria-label={serviceName}
            aria-checked={isSelected}
            style={{ width: side }}
            onPress={() => press(serviceName)}
          >
            <View style={[styles.tile, { height: side }, isSelected && styles.selected]}>
              <Image source={categoryPicture(serviceName)} style={styles.picture} contentFit="contain" />
            </View>
            <Text style={styles.name}>{serviceName}</Text>
          </Pressable>
        ))}
      </View>
    </FiltersDropdown>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderColor,
    borderRadius: 12,
    backgroundColor: Colors.lightBackground,
  },
  selected: { borderWidth: 1, borderColor: Colors.black, backgroundColor: Colors.white },
  picture: { width: 42, height: 42 },
  name: { ...Texts.caption, marginTop: 4, textAlign: 'center', color: Colors.lightText },
});
