import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { ContactLead, UserAccount } from '@/api/records';
import { contactLeads } from '@/api/records/leads';
import { serviceListing } from '@/api/records/services';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { END_SPACE } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { ContactsWindow } from '@/kits/contact/ContactsWindow';
import { navigate } from '@/shell/navigation';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { ListingCard } from './ListingCard';
import { TabHead } from './TabHead';

async function getServicesByUser() {
  const { Items } = await api.get('services/user');
  return required(listOf(serviceListing)(Items ?? []));
}

/** The provider's own listings, and the way to a new one. */
export function MyListings({ user }: { user: UserAccount }) {
  const services = useQuery({ queryKey: ['own services', user.userId], queryFn: getServicesByUser });
  useRefetchOnFocus(services.refetch);
  const [contacts, setContacts] = useState<ContactLead[]>();
  const users = useAction(
    async (serviceId: string) => {
      const { list } = await api.get('service/direct-deal', { serviceId });
      return required(contactLeads(list));
    },
    () => errorToast(SOMETHING_WENT_WRONG),
    setContacts,
  );

  return (
    <>
      <TabHead title="My Services">
        <UIButton
          text="Add"
          size="small"
          containerStyle={styles.add}
          onPress={() => navigate('ScanService')}
        />
      </TabHead>
      <RowList
        data={services.data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ListingCard
            service={item}
            email={user.email}
            findsUsers={users.busy && users.current === item.id}
            onUsers={() => users.run(item.id)}
          />
        )}
        contentContainerStyle={styles.list}
        refreshControl={<PullToRefresh onRefresh={services.refetch} />}
        ListEmptyComponent={
          <Loaded query={services} empty="No Services Found">
            {() => null}
          </Loaded>
        }
      />
      {contacts && (
        <ContactsWindow
          title="Users List"
          empty="No Users Found"
          contacts={contacts}
          onClose={() => setContacts(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  add: { width: 90 },
  list: { flexGrow: 1, paddingBottom: END_SPACE },
});
