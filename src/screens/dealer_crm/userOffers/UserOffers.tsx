import { StyleSheet, Text } from 'react-native';

import { required } from '@/api/errors';
import { listOf, number } from '@/api/fields';
import type { UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { FloatingButtons } from '@/components/buttons/FloatingButtons';
import { PagedList } from '@/components/lists/PagedList';
import { endSpaceWith } from '@/components/page/floating';
import { ForUser } from '@/components/states/ForUser';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Texts } from '@/theme';

import { FilterSheet } from '../filter/FilterSheet';
import { useFilteredList } from '../filter/useFilteredList';
import { OfferCard } from './OfferCard';
import { offerStatuses, receivedOffer, type ReceivedOffer } from './receivedOffer';

/** What buyers have offered for all the cars of one seller. */
export const UserOffers = ({ route }: ScreenProps<'UserOffers'>) => (
  <Page title="Offers" from="Back" showNotifications={false} scrolls={false}>
    <ForUser>{(user) => <Offers user={user} seller={route.params.email ?? user.email} />}</ForUser>
  </Page>
);

function Offers({ user, seller }: { user: UserAccount; seller: string }) {
  const { list, filter } = useFilteredList<ReceivedOffer, number>({
    key: ['offers received', seller],
    load: async (from, size, { fromDate = '', toDate = '', status = '' }) => {
      const { Item, count } = await api.get('offer/seller', {
        size,
        type: 'v2',
        userId: seller,
        from,
        fromDate,
        toDate,
        status,
      });
      return { rows: required(listOf(receivedOffer)(Item)), total: number(count) };
    },
    idOf: ({ id }) => id,
  });
  return (
    <>
      <PagedList
        list={list}
        empty="No Offers Found"
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          list.total === undefined ? null : <Text style={styles.count}>Number Of Offers: {list.total}</Text>
        }
        renderRow={(offer) => <OfferCard item={offer} user={user} />}
      />
      <FloatingButtons
        buttons={[{ icon: 'filter', label: 'Filters', loading: list.loading, onPress: filter.open }]}
      />
      <FilterSheet filter={filter} statuses={offerStatuses} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: endSpaceWith(1) },
  count: { ...Texts.label, marginTop: 12, marginHorizontal: 16, color: Colors.darkText },
});
