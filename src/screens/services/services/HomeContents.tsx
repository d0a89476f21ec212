import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { ServiceSearchHit } from '@/api/records';
import { RowBoundary } from '@/components/lists/RowBoundary';
import { Image } from '@/components/media/Image';
import { Loaded } from '@/components/states/Loaded';
import { S3_URL } from '@/config';
import { ServiceCardList } from '@/kits/services/ServiceCardList';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { SearchBox } from '@/shell/SearchBox';
import { store, useStore } from '@/store';
import { answerOf } from '@/store/askForServices';
import { clearServiceFilters } from '@/store/servicesSearch';
import { Colors, Fonts, Texts } from '@/theme';

import { FilterLabel } from '../FilterLabel';
import { ServiceRow } from './ServiceRow';
import { ServiceTypes } from './ServiceTypes';
import { searchAround } from './useHomeSearch';
import { useMessageToAll } from './useMessageToAll';

const BANNER = `${S3_URL}assets/homepage/banners/whatsapp_small.png`;

/** What the sheet over the map holds; `raise` gives it the whole screen. */
export function HomeContents({ raise }: { raise: () => void }) {
  const search = useStore((state) => state.servicesSearch);
  const { searchTerm, list, similarList, cityList, failed, answered } = search;
  const found = answerOf(search, { near: list, similar: similarList, city: cityList });

  const openBanner = () => {
    navigate('WhatsappService');
    logEvent('whatsapp_service_mobile_click', ScreenNames.SERVICES_HOME);
  };
  const openFilter = () => {
    // Unseen here, they haven't narrowed what the word finds.
    store.dispatch(clearServiceFilters());
    navigate('ServiceSearch');
  };
  return (
    <View style={styles.contents}>
      <View style={styles.search}>
        <View style={styles.field}>
          <SearchBox
            type="services"
            question="around"
            placeholder="Search Services"
            leftSearchIconSize={17}
            containerStyle={styles.box}
            inputStyle={styles.text}
            onFocus={raise}
          />
        </View>
        {searchTerm !== '' && (
          <Pressable role="button" aria-label="Filters" hitSlop={8} onPress={openFilter}>
            <Ionicons name="options" size={24} color={Colors.primary_Color} />
          </Pressable>
        )}
      </View>
      <FilterLabel question="around" />
      {searchTerm === '' && <ServiceTypes />}
      <Pressable role="button" aria-label="Help on WhatsApp" onPress={openBanner}>
        <Image source={BANNER} style={styles.banner} contentFit="cover" />
      </Pressable>
      <Loaded query={{ data: found, isError: failed, refetch: () => searchAround() }}>
        {({ near, similar, city }) =>
          searchTerm === '' ? (
            <>
              <NearBy services={near} />
              <ServiceRow title="Recommended Services" list={similar} />
              {answered?.city && <ServiceRow title="Services In your city" list={city} />}
            </>
          ) : (
            <Found services={near} />
          )
        }
      </Loaded>
    </View>
  );
}

function NearBy({ services }: { services: ServiceSearchHit[] }) {
  const message = useMessageToAll(services);
  const mayWrite = useStore(({ user }) => user.user !== null && user.user.role !== 'service');
  return (
    <ServiceRow
      title="Near By Services"
      list={services}
      sendOffers={mayWrite ? message.run : undefined}
      loadingoffer={message.busy}
    />
  );
}

const Found = ({ services }: { services: ServiceSearchHit[] }) => (
  <View style={styles.found}>
    {services.length === 0 && <Text style={styles.none}>No Services Found</Text>}
    {services.map((service) => (
      <RowBoundary key={service._id} record={service}>
        <ServiceCardList item={service} fromSearchTerm />
      </RowBoundary>
    ))}
  </View>
);

const styles = StyleSheet.create({
  contents: { gap: 16 },
  search: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  field: { flex: 1 },
  box: { marginVertical: 0, marginHorizontal: 0 },
  text: { ...Fonts.h2, marginLeft: 8 },
  banner: { width: '90%', height: 115, alignSelf: 'center', borderRadius: 12 },
  found: { paddingHorizontal: 16 },
  none: { ...Texts.text, paddingVertical: 40, textAlign: 'center', color: Colors.lightText },
});
