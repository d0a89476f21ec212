import Ionicons from '@expo/vector-icons/Ionicons';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { required } from '@/api/errors';
import type { ChosenDealer, DashboardCounts, UserAccount } from '@/api/records';
import { dashboardCounts } from '@/api/records/account';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { END_SPACE } from '@/components/page/floating';
import { ForUser } from '@/components/states/ForUser';
import { Promotions } from '@/kits/cars/promotions/Promotions';
import { navigate } from '@/shell/navigation';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { Colors, Fonts, myVehiclesStyles } from '@/theme';

import { OpsrepView } from '../opsrep/OpsrepView';
import { dealerSections, generalSections } from './hubTiles';
import { TileSection } from './TileSection';
import { UpgradeCard } from './UpgradeCard';

/** Where sellers find their vehicles and everything that goes with them. */
export const MyVehicles = () => (
  <View style={[myVehiclesStyles.container, styles.page]}>
    <SearchAndDrawerHeader isShowLogo />
    <ForUser>
      {(user) => (user.role === 'ops_rep' ? <OpsrepView user={user} /> : <Hub user={user} />)}
    </ForUser>
  </View>
);

function useCounts({ userId, role }: UserAccount, dealer?: ChosenDealer) {
  const type = role === 'user' ? 'private' : 'dealer';
  const body = { userId: dealer?.userId ?? userId, type };
  return useQuery({
    queryKey: ['hub', 'counts', body],
    queryFn: async () => required(dashboardCounts(await api.post('dashboard', body))),
  });
}

const none: DashboardCounts = {};

function Hub({ user }: { user: UserAccount }) {
  const client = useQueryClient();
  /** For whom a sales agent works. Leaving the tab forgets it. */
  const [dealer, setDealer] = useState<ChosenDealer>();
  const counts = useCounts(user, dealer);
  useRefetchOnFocus(counts.refetch);
  const refresh = () =>
    Promise.all([counts.refetch(), client.invalidateQueries({ queryKey: ['unpaid car'] })]);

  const isDealers = user.role === 'dealer' || dealer !== undefined;
  const shown = (isDealers || user.role === 'user' ? counts.data : undefined) ?? none;
  const sections = isDealers ? dealerSections(dealer, user.email) : generalSections(user.role);
  return (
    <ScrollView
      contentContainerStyle={[myVehiclesStyles.main, styles.content]}
      refreshControl={<PullToRefresh onRefresh={refresh} />}
    >
      {user.role === 'sales_field' && (
        <UIButton
          text={dealer ? 'Logged In As Dealer' : 'Login As Dealer'}
          type={dealer ? 'primary' : 'secondary'}
          kind={dealer && 'success'}
          size="large"
          containerStyle={styles.choose}
          onPress={() => navigate('ChooseDealer', { getData: setDealer })}
        />
      )}
      <Promotions type="seller" />
      {isDealers && <DashboardLink dealer={dealer} />}
      {user.role === 'user' && <UpgradeCard user={user} />}
      {sections.map((section, index) => (
        <TileSection key={index} section={section} counts={shown} />
      ))}
    </ScrollView>
  );
}

const DashboardLink = ({ dealer }: { dealer?: ChosenDealer }) => (
  <Pressable
    role="button"
    aria-label="Dashboard"
    style={[myVehiclesStyles.section, styles.dashboard]}
    onPress={() => navigate('Dashboard', { dealerId: dealer?.userId, dealerEmail: dealer?.email })}
  >
    <Text style={styles.dashboardText}>Dashboard</Text>
    <View style={styles.arrow}>
      <Ionicons name="arrow-forward" size={18} color={Colors.white} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.homeBackground },
  content: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto', paddingBottom: END_SPACE },
  choose: { marginBottom: 10 },
  dashboard: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 14 },
  dashboardText: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor },
  arrow: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary_Color,
  },
});
