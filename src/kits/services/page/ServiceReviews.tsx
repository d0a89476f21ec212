import { useQuery } from '@tanstack/react-query';
import { StyleSheet, Text } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { ServiceListing } from '@/api/records';
import { api, publicApi } from '@/api/request';
import { useStore } from '@/store';
import { Colors, Texts } from '@/theme';

/** The operator shows none yet, but wants to know who looks for them. */
export function ServiceReviews({ service: { id, ownerId } }: { service: ServiceListing }) {
  const email = useStore(({ user }) => user.user?.email);
  useQuery({
    queryKey: ['service', id, 'reviews'],
    queryFn: async () => {
      const query = { serviceId: id, from: 0, size: 5, serviceOwner: ownerId, user: email ?? '' };
      return (await (email ? api : publicApi).get('service/reviews', query)) ?? null;
    },
    meta: { errorToast: SOMETHING_WENT_WRONG },
  });
  return <Text style={styles.none}>No Reviews</Text>;
}

const styles = StyleSheet.create({
  none: { ...Texts.heading, padding: 40, textAlign: 'center', color: Colors.darkText },
});
