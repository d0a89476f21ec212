import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { Notice } from '@/components/states/Notice';
import { UILoader } from '@/components/states/UILoader';
import { registerScreen, ScreenNames } from '@/shell/analytics';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors } from '@/theme';
import { BackButton } from '@/components/buttons/BackButton';

import { CarPage } from './CarPage';
import { useCar } from './useCar';

/** A car for sale, for those who may buy it. */
export function Car({ route: { params } }: ScreenProps<'Car'>) {
  const { top } = useSafeAreaInsets();
  const reading = useCar(params.carId);
  useEffect(() => void registerScreen(ScreenNames.BUYER_CAR_DETAILS), []);

  if (reading.car) return <CarPage {...reading} car={reading.car} params={params} />;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.fill}>
        {reading.failed ? (
          <Notice text={SOMETHING_WENT_WRONG} button="Try again" onPress={reading.readAgain} />
        ) : (
          <UILoader />
        )}
      </View>
      <BackButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  fill: { flex: 1 },
});
