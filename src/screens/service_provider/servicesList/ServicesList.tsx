import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ForUser } from '@/components/states/ForUser';
import { Colors } from '@/theme';

import { MyListings } from '../myServices/MyListings';

/** The first tab of the provider's hub by itself. */
export function ServicesList() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ForUser>{(user) => <MyListings user={user} />}</ForUser>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.homeBackground } });
