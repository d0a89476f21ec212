import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { required } from '@/api/errors';
import { listOf, number } from '@/api/fields';
import type { CarSearchHit, UserAccount } from '@/api/records';
import { carHit } from '@/api/records/car';
import { api } from '@/api/request';
import type { Changes } from '@/api/updateListing';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/lists/usePagedList';
import { useRowChange } from '@/components/lists/useRowChange';
import { toListing } from '@/kits/cars/cards/openCar';
import { toSearchHit } from '@/kits/cars/cards/toSearchHit';
import { Count, ListHead, SquareButton } from '@/kits/listing/actions/ListHead';
import { withNews } from '@/kits/listing/withNews';
import { logEvent, ScreenNames } from '@/shell/analytics';

import { ListingDialogs } from '../actions/ListingDialogs';
import { useListingActions } from '../actions/useListingActions';
import { useOpenedCar } from '../actions/useOpenedCar';
import { Dialer } from './Dialer';
import { ProcurementCard } from './ProcurementCard';

/** Cars of private owners, for the staff who look after their sale. */
export function OpsrepView({ user }: { user: UserAccount }) {
  const [visible, setVisible] = useState(false);
  const [searchTerm, setSearchTerm] = useState('');
  const list = useProcurement(visible, searchTerm);

  const changeRow = useRowChange<CarSearchHit>(['procurement'], idOf);
  const change = (changes: Changes['car']) =>
    changeRow(changes.carId, (row) => toSearchHit(withNews(toListing(row), changes)));
  const actions = useListingActions(change);
  const onLeave = useOpenedCar(change);
  const [panelFor, setPanelFor] = useState('');
  useFocusEffect(useCallback(() => () => setPanelFor(''), []));
  const [toCall, setToCall] = useState<CarSearchHit>();

  const toggle = () => {
    setVisible(!visible);
    logEvent('sold_unsold_cars_selling_mobile_click', ScreenNames.MY_VEHICLES_SELLING);
  };
  return (
    <View style={styles.page}>
      <ListHead
        searchText={searchTerm}
        onChangeText={setSearchTerm}
        searching={list.loading && searchTerm !== ''}
        onSearch={() => void list.refetch()}
        beside={
          <SquareButton
            label={visible ? 'Show cars that are not live' : 'Show live cars'}
            icon={visible ? 'eye' : 'eye-off'}
            onPress={toggle}
          />
        }
      />
      <PagedList
        key={String(visible)}
        list={list}
        empty="No Cars Found"
        initialNumToRender={5}
        ListHeaderComponent={<Count total={list.total} />}
        renderRow={(hit) => (
          <ProcurementCard
            hit={hit}
            actions={actions}
            panelFor={panelFor}
            showPanel={setPanelFor}
            onCall={() => setToCall(hit)}
            onLeave={() => onLeave(hit._id)}
          />
        )}
      />
      <ListingDialogs actions={actions} />
      {toCall && (
        <Dialer
          car={toCall}
          agent={user}
          // When a call is answered for, the dialer may be open for another car.
          onClose={() => setToCall((open) => (open === toCall ? undefined : open))}
        />
      )}
    </View>
  );
}

const idOf = ({ _id }: CarSearchHit) => _id;

function useProcurement(visible: boolean, searchTerm: string) {
  return usePagedList({
    key: ['procurement', visible, searchTerm],
    load: async (from, size) => {
      const query = {
        from,
        size,
        visible,
        searchTerm,
        sort: { field: 'created_at', type: 'desc' },
        ownerType: 'user',
      };
      const { body } = await api.post('cars/search/doc', query);
      return { rows: required(listOf(carHit)(body?.hits?.hits)), total: number(body?.count) };
    },
    idOf,
    keepsRows: true,
    staleTime: Infinity,
  });
}

const styles = StyleSheet.create({ page: { flex: 1 } });
