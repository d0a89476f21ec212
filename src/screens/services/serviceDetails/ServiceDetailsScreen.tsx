/*
 * Loads the service named by the route and hands it to ServicePage. Until there is one it shows a
 * loader or, after a failure, a notice with a retry, and a back button in both cases.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { BackButton } from '@/components/buttons/BackButton';
import { Notice } from '@/components/states/Notice';
import { UILoader } from '@/components/states/UILoader';
import { registerScreen, ScreenNames } from '@/shell/analytics';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors } from '@/theme';

import { ServicePage } from './ServicePage';
import { useService } from './useService';

/** A service, for those who may need it and for its provider. */
export function ServiceDetailsScreen({ route: { params } }: ScreenProps<'ServiceDetails'>) {
  const { top } = useSafeAreaInsets();
  // failed and readAgain serve only the wait for a service; the rest is passed on to the page
  // untouched.
  const { service, failed, readAgain, ...reading } = useService(params.id);
  // The empty list registers the screen once per mount, and void keeps the call's result from
  // being taken for a cleanup function.
  useEffect(() => void registerScreen(ScreenNames.SERVICE_SERVICE_DETAIL), []);

  if (service) return <ServicePage service={service} {...reading} />;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.fill}>
        {failed ? (
          <Notice text={SOMETHING_WENT_WRONG} button="Try again" onPress={readAgain} />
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
