import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { UserAccount, UserSearchHit } from '@/api/records';
import { accountHit } from '@/api/records/account';
import { api } from '@/api/request';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/lists/usePagedList';
import { ForUser } from '@/components/states/ForUser';
import { Notice } from '@/components/states/Notice';
import { SearchRow } from '@/kits/listing/actions/ListHead';
import { hitPoint } from '@/kits/map/hitPoint';
import type { MapHandle } from '@/platform/heavy/map/MapView';
import { useCurrentLocation, type GeoPoint } from '@/platform/position';
import { Page } from '@/shell/Page';
import { Colors } from '@/theme';

import { AssignmentsMap } from './AssignmentsMap';
import { DealerRow } from './DealerRow';

const NOBODY = 'No Assignments Yet';
const AT_DEALER = { latitudeDelta: 0.01, longitudeDelta: 0.01 };

/** The dealers whom a sales agent is to visit. */
export const Dealers = () => (
  <Page title="Assignments" from="Account" showNotifications={false} scrolls={false}>
    <ForUser>{(user) => <Assignments user={user} />}</ForUser>
  </Page>
);

function Assignments({ user }: { user: UserAccount }) {
  const [device] = useCurrentLocation();
  const map = useRef<MapHandle>(null);
  const [way, setWay] = useState<GeoPoint[]>();
  const [searchText, setSearchText] = useState('');
  /** What the list was last asked for; others than agents have to search first. */
  const [searchTerm, setSearchTerm] = useState(user.role === 'sales_field' ? '' : undefined);
  const dealers = usePagedList({
    key: ['assignments', user.email, searchTerm],
    load: async (from, size) => {
      const query = { from, size, smAgent: user.email, role: 'dealer', searchTerm };
      const { users } = await api.post('user/search', query);
      return { rows: required(listOf(accountHit)(users)) };
    },
    idOf: ({ _source }) => _source.id ?? _source.email ?? '',
    size: 10,
    enabled: searchTerm !== undefined,
    errorToast: SOMETHING_WENT_WRONG,
    keepsRows: true,
  });

  const search = (text: string) => {
    setSearchText(text);
    if (text === searchTerm) void dealers.refetch();
    else setSearchTerm(text);
  };
  const showWay = (dealer: UserSearchHit) => {
    const place = hitPoint(dealer);
    if (!place) return;
    map.current?.moveTo({ ...place, ...AT_DEALER }, 500);
    if (device) setWay([place, device]);
  };
  return (
    <>
      <AssignmentsMap ref={map} dealers={dealers.data ?? []} device={device} way={way} />
      <View style={styles.search}>
        <SearchRow
          searchText={searchText}
          onChangeText={setSearchText}
          searching={dealers.loading}
          onSearch={() => search(searchText)}
          onClear={() => search('')}
        />
      </View>
      {searchTerm === undefined ? (
        <Notice text={NOBODY} />
      ) : (
        <PagedList
          list={dealers}
          empty={NOBODY}
          onEndReachedThreshold={0.1}
          renderRow={(dealer) => <DealerRow dealer={dealer._source} onShowWay={() => showWay(dealer)} />}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  search: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
});
