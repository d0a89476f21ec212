import Ionicons from '@expo/vector-icons/Ionicons';
import { useQuery } from '@tanstack/react-query';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { required } from '@/api/errors';
import type { UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { RouteParams, ScreenProps } from '@/shell/routeParams';
import { Colors, Fonts, Shadows, Texts } from '@/theme';

import { BarChartBox } from './BarChartBox';
import { counts } from './counts';
import { dashboardTiles } from './tiles';

/** A dealer's numbers at a glance. A sales agent sees those of the dealer chosen. */
export const Dashboard = ({ route }: ScreenProps<'Dashboard'>) => (
  <Page title="Dashboard" showNotifications={false}>
    <ForUser>{(user) => <Numbers user={user} dealer={route.params} />}</ForUser>
  </Page>
);

interface NumbersProps {
  user: UserAccount;
  dealer: NonNullable<RouteParams['Dashboard']>;
}

function Numbers({ user, dealer }: NumbersProps) {
  const userId = dealer.dealerId ?? user.userId;
  const query = useQuery({
    queryKey: ['dashboard', userId],
    queryFn: async () => required(counts(await api.post('dashboard', { userId }))),
  });
  // The lists behind the numbers change them.
  useRefetchOnFocus(query.refetch);
  const openLive = () => navigate('Selling', { visible: 'true', sold: 'false', index: 1, ...dealer });

  return (
    <Loaded query={query}>
      {(numbers) => (
        <>
          <View style={styles.head}>
            <Text role="heading" style={styles.dealer}>
              {user.dealerName || 'Dealer'}
            </Text>
            <Pressable role="button" style={styles.live} onPress={openLive}>
              <View style={styles.dot} />
              <Text style={styles.liveText}>Live Vehicles: {numbers.carCount ?? 0}</Text>
            </Pressable>
          </View>
          <View style={styles.tiles}>
            {dashboardTiles(dealer).map(({ title, count, open }) => (
              <Pressable
                key={title}
                role={open && 'button'}
                disabled={!open}
                style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
                onPress={open}
              >
                <View style={styles.icon}>
                  <Ionicons aria-hidden name="document-text" size={22} color={Colors.orange} />
                </View>
                <Text style={styles.number}>{numbers[count]}</Text>
                <Text style={styles.title}>{title}</Text>
              </Pressable>
            ))}
          </View>
          <BarChartBox values={numbers.chartData ?? []} />
        </>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingBottom: 14,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor,
  },
  dealer: { ...Texts.title, flexShrink: 1, color: Colors.labelColor },
  live: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.green },
  liveText: { ...Texts.label, color: Colors.darkText },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: {
    flexGrow: 1,
    flexBasis: '45%',
    padding: 14,
    borderRadius: 14,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  pressed: { opacity: 0.6 },
  icon: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.orangeAlertBorder,
  },
  number: { ...Fonts.fontBold, ...Fonts.h6, marginTop: 8, minHeight: 34, color: Colors.labelColor },
  title: { ...Texts.note, color: Colors.darkText },
});
