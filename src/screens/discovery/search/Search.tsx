import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { FILTER_CAR_ICON, MAP_CAR_ICON } from '@/assets';
import { UIFABButton } from '@/components/buttons/UIFABButton';
import { BUTTON_SIZE, END_SPACE_WITH_BUTTON } from '@/components/page/floating';
import { Header } from '@/components/page/Header';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { FilterLabel } from '@/shell/FilterLabel';
import { navigate } from '@/shell/navigation';
import { clearFilter, searchIfChanged } from '@/store/askForCars';
import { Colors } from '@/theme';

import { CarList } from '../results/CarList';
import { useCarSearch } from '../results/useCarSearch';
import { ResultItem } from './ResultItem';

/** Whoever comes to the lists next sees them whole. */
function leave() {
  clearFilter();
  searchIfChanged();
}

/** The cars of the last search, in short cards. */
export function Search() {
  const navigation = useNavigation();
  const cars = useCarSearch({ more: 'search_cars_load_more', refresh: 'search_cars_refresh' });
  useRegisterScreen(ScreenNames.CAR_SEARCH_LIST);
  useEffect(() => navigation.addListener('beforeRemove', leave), [navigation]);

  return (
    <View style={styles.page}>
      <Header title={`Search Results (${cars.count ?? '…'})`} />
      <FilterLabel />
      <View style={styles.list}>
        <CarList
          cars={cars}
          drawCar={(car) => <ResultItem car={car} />}
          empty="Looks like we couldn’t find what you were looking for."
          endSpace={END_SPACE_WITH_BUTTON + BUTTON_SIZE}
        />
      </View>
      <UIFABButton aria-label="Map" image={MAP_CAR_ICON} others={1} onPress={() => navigate('MapsSearch')} />
      <UIFABButton aria-label="Filters" image={FILTER_CAR_ICON} onPress={() => navigate('Filter')} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.lightBackground },
  list: { flex: 1 },
});
