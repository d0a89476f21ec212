/*
 * Lays out a loaded service, with a scrolling body, buttons floating over it and the bar of next
 * steps below. It also joins the bar to the claim dialog: the bar's link opens the dialog through
 * a ref, and a finished claim calls take.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ServiceListing } from '@/api/records';
import { BackButton } from '@/components/buttons/BackButton';
import { UIFABButton } from '@/components/buttons/UIFABButton';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { END_SPACE_WITH_BUTTON } from '@/components/page/floating';
import { ServiceBody } from '@/kits/services/page/ServiceBody';
import { navigate } from '@/shell/navigation';
import { useStore } from '@/store';
import { Colors } from '@/theme';

import { ServiceBar } from './ServiceBar';
import { ServiceClaim, type ServiceClaimHandle } from './ServiceClaim';
import type { useService } from './useService';

/**
 * Derived from what useService returns, so a change to those functions there shows up here as a
 * type error.
 */
interface ServicePageProps extends Pick<ReturnType<typeof useService>, 'take' | 'refresh' | 'begin'> {
  service: ServiceListing;
}

export function ServicePage({ service, take, refresh, begin }: ServicePageProps) {
  // Used as a key below, so a change of user mounts the bar and the claim anew and drops what the
  // previous one had open or typed. The 'claim ' prefix keeps the two sibling keys apart. Without
  // a user there is no claim dialog, and the optional call on the ref does nothing.
  const userId = useStore(({ user }) => user.user?.userId);
  const claim = useRef<ServiceClaimHandle>(null);
  const { location } = service;
  // Called only from the button that is drawn when there is a location, so it needs no check of
  // its own.
  const openMap = ({ lat: latitude, lon: longitude }: NonNullable<typeof location>) =>
    navigate('MapsDirection', { destinationsCords: { latitude, longitude } });

  return (
    <View style={styles.page}>
      <View style={styles.fill}>
        <ScrollView
          contentContainerStyle={styles.content}
          refreshControl={<PullToRefresh turnsFor={1000} onRefresh={refresh} />}
        >
          <ServiceBody service={service} />
        </ScrollView>
        <BackButton />
        {location && (
          <UIFABButton
            aria-label="Directions"
            icon={<Ionicons name="navigate" size={26} color={Colors.white} />}
            onPress={() => openMap(location)}
          />
        )}
      </View>
      <ServiceBar key={userId} service={service} begin={begin} onClaim={() => claim.current?.open()} />
      {userId && <ServiceClaim key={`claim ${userId}`} ref={claim} service={service} onClaimed={take} />}
    </View>
  );
}

/**
 * The padding below the content lets its end scroll clear of the floating button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  fill: { flex: 1 },
  content: { paddingBottom: END_SPACE_WITH_BUTTON },
});
