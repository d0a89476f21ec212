import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { ListingPicture } from '@/components/media/ListingPicture';
import { choiceKeys } from '@/platform/keys';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { store, useStore } from '@/store';
import { changeServiceFilter } from '@/store/askForServices';
import { Colors, Texts } from '@/theme';

import { searchAround } from './useHomeSearch';
import { useInSight } from './useInSight';

/** The kinds of services, one of which is looked for. */
export function ServiceTypes() {
  const { serviceTypes } = useStore(({ servicesSearch }) => servicesSearch.filters);
  const { row, placeOf } = useInSight(serviceTypes.findIndex(({ isSelected }) => isSelected));
  const choose = (chosen: number) => {
    changeServiceFilter({
      serviceTypes: serviceTypes.map(({ item }, index) => ({ item, isSelected: index === chosen })),
    });
    logEvent('CHANGE_SERVICE', ScreenNames.SERVICE_HOME, { search: serviceTypes[chosen]?.item.serviceName });
    // Before the home has found its place, the answer would come from all over the country.
    if (store.getState().servicesSearch.filters.location) searchAround(ScreenNames.SERVICE_HOME);
  };
  if (serviceTypes.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        Categories
      </Text>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        role="radiogroup"
        aria-label="Categories"
        contentContainerStyle={styles.chips}
      >
        {serviceTypes.map(({ item: { serviceName, image }, isSelected }, index) => (
          <Pressable
            key={serviceName}
            role="radio"
            aria-label={serviceName}
            aria-checked={isSelected}
            style={[styles.chip, isSelected && styles.selected]}
            onLayout={placeOf(index)}
            onPress={() => choose(index)}
            {...choiceKeys(() => choose(index))}
          >
            <ListingPicture source={image} fit="contain" style={styles.picture} />
            <Text style={[styles.name, isSelected && styles.selectedName]}>{serviceName}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  title: { ...Texts.heading, paddingHorizontal: 16, color: Colors.labelColor },
  chips: { gap: 10, paddingHorizontal: 16 },
  chip: {
    minWidth: 76,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: '#F6F6F6',
  },
  selected: { backgroundColor: Colors.primary_Color },
  picture: { width: 30, height: 30, backgroundColor: Colors.transparent },
  name: { ...Texts.caption, color: Colors.black },
  selectedName: { color: Colors.white },
});
