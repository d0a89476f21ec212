import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { required } from '@/api/errors';
import { carListing } from '@/api/records/car';
import { publicApi } from '@/api/request';
import { Header } from '@/components/page/Header';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { logEvent, ScreenNames } from '@/shell/analytics';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors } from '@/theme';

import { DirectDeal } from './DirectDeal';

async function getCar(id: string) {
  void logEvent('get_car_by_id', ScreenNames.BUYER_CAR_DETAILS, { id });
  const { Item } = await publicApi.get('car', { id, fields: 'carId,vin' });
  const car = required(carListing(Item));
  return { carId: car.carId, vin: required(car.vin) };
}

/** Buying a dealer's car without a payment here: the buyer proves who they are, and signs. */
export function DirectDealScreen({ route }: ScreenProps<'DirectDeal'>) {
  const { id } = route.params;
  const car = useQuery({ queryKey: ['car to sign for', id], queryFn: () => getCar(id) });
  return (
    <View style={styles.page}>
      <Header title="Continue with Direct Deal" />
      <ForUser>
        {(user) => <Loaded query={car}>{(loaded) => <DirectDeal user={user} car={loaded} />}</Loaded>}
      </ForUser>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
