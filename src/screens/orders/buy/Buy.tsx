import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Header } from '@/components/page/Header';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import type { ScreenProps } from '@/shell/routeParams';
import { useStore } from '@/store';
import { Colors } from '@/theme';

import { Checkout } from './Checkout';
import { readCheckout } from './readCheckout';

/** Buying a car: goes on with a saved checkout, which whoever opens this has begun. */
export function Buy({ route }: ScreenProps<'Buy'>) {
  const { resumeId } = route.params;
  const { top } = useSafeAreaInsets();
  const email = useStore(({ user }) => user.user?.email);
  const checkout = useQuery({
    queryKey: ['checkout', email, resumeId],
    queryFn: () => readCheckout(resumeId),
    enabled: email !== undefined,
  });
  return (
    <View style={[styles.page, checkout.data && { paddingTop: top }]}>
      {/* The steps bring their own way out. */}
      {!checkout.data && <Header />}
      <ForUser>
        {(user) => (
          <Loaded query={checkout}>
            {(saved) => <Checkout key={saved.id} user={user} saved={saved} refresh={checkout.refetch} />}
          </Loaded>
        )}
      </ForUser>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.lightBackground } });
