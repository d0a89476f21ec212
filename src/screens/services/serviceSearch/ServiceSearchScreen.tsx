import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { FloatingButtons } from '@/components/buttons/FloatingButtons';
import { PagedList } from '@/components/lists/PagedList';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { END_SPACE_WITH_BUTTON } from '@/components/page/floating';
import { Notice } from '@/components/states/Notice';
import { navigate } from '@/shell/navigation';
import type { ScreenProps } from '@/shell/routeParams';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { changeServiceFilter, searchServices } from '@/store/askForServices';
import { Colors } from '@/theme';

import { FilterLabel } from '../FilterLabel';
import { Filter } from './Filter';
import { ServiceSingleCard } from './ServiceSingleCard';
import { useServiceList } from './useServiceList';

const NOWHERE = { latitude: null, longitude: null, km: 0 } as const;

function openMap() {
  searchServices('toMap');
  changeServiceFilter({ distance: NOWHERE, excludeSold: false });
  navigate('MapsSearchServices');
}

/** The services found, one below the other. */
export function ServiceSearchScreen({ route: { params } }: ScreenProps<'ServiceSearch'>) {
  const filter = useRef<SheetHandle>(null);
  const services = useServiceList();
  useEffect(() => void searchServices('list'), []);

  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader showSearch type="services" />
      <View style={styles.filters}>
        <Pressable role="button" aria-label="Filters" hitSlop={8} onPress={() => filter.current?.present()}>
          <Ionicons name="options" size={28} color={Colors.primary_Color} />
        </Pressable>
        <View style={styles.divider} />
        <FilterLabel question="narrowed" />
      </View>
      <View style={styles.list}>
        <PagedList
          list={services}
          renderRow={(service) => <ServiceSingleCard item={service} />}
          empty={<Notice empty text="Sorry, no services found at this time !" />}
          initialNumToRender={5}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.end}
        />
      </View>
      <FloatingButtons buttons={[{ icon: 'location', label: 'Map', onPress: openMap }]} />
      <Sheet ref={filter} aria-label="Filters" snapPoints={[1, '91%']} scrolls={false}>
        <Filter
          question={params?.maps ? 'narrowedByMap' : 'narrowed'}
          close={() => filter.current?.dismiss()}
        />
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.lightBackground },
  filters: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    backgroundColor: Colors.white,
  },
  divider: { width: 1, height: 24, backgroundColor: Colors.borderColor },
  list: { flex: 1 },
  end: { paddingBottom: END_SPACE_WITH_BUTTON },
});
