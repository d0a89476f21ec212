import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigate } from '@/shell/navigation';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { searchWithFilter } from '@/store/askForCars';
import { Colors } from '@/theme';

import { CarList } from '../results/CarList';
import { FilterRow } from '../results/FilterRow';
import { MapButton } from '../results/MapButton';
import { startCarSearch, useCarSearch } from '../results/useCarSearch';

/** Hands the search over to the map, which chooses its own region. */
function openMap() {
  const distance = { latitude: null, longitude: null, km: 0, zipCode: '' };
  searchWithFilter({ distance, excludeSold: false });
  navigate('MapsSearch');
}

/** The cars that the stored search finds, over the whole screen. */
export function SearchScreen() {
  const cars = useCarSearch({ more: 'search_cars_load_more', refresh: 'search_cars_refresh' });
  useEffect(() => startCarSearch('search_cars'), []);
  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader showSearch />
      <FilterRow />
      <CarList
        cars={cars}
        empty="Sorry, no vehicles were found that match your search terms. Clear Your filters and try again."
      />
      <MapButton onPress={openMap} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.lightBackground },
});
