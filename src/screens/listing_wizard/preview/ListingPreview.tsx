import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Fact } from '@/components/page/Fact';
import { END_SPACE } from '@/components/page/floating';
import { BadgeInfoSheet } from '@/kits/cars/badges/BadgeInfoSheet';
import { useBadgeInfo } from '@/kits/cars/badges/badgeSheet';
import { CarTabs } from '@/kits/cars/details/CarTabs';
import { CarImageSection } from '@/kits/cars/gallery/CarImageSection';
import { useCarSharing } from '@/kits/cars/gallery/useCarSharing';
import { CertificationBanner } from '@/kits/certification/CertificationBanner';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { SubmissionBox } from '@/kits/listing/SubmissionBox';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { Colors, Texts } from '@/theme';
import { formatCurrency, fullCarTitle } from '@/utils/format';
import { submissionState } from '@/utils/listingStatus';
import { carPrice } from '@/utils/prices';

import { BuyerActions } from './BuyerActions';
import { ListingBidBox } from './ListingBidBox';
import { SubmitReview } from './SubmitReview';

/** A listing as buyers will see it, for its seller. */
export function ListingPreview({ listing: car, user, save }: Pick<TabProps, 'listing' | 'user' | 'save'>) {
  const badgeInfo = useBadgeInfo();
  const sharing = useCarSharing(car, "Couldn't share");
  const [submits, setSubmits] = useState(false);
  useRegisterScreen(ScreenNames.BUYER_CAR_DETAILS);
  const { attributes = {}, locationData = {}, price, views = '' } = car;
  const { odometerRange } = attributes;
  const place = [locationData.city, locationData.state, locationData.zipCode].filter(Boolean).join(', ');
  return (
    <>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <SubmissionBox
          state={submissionState(car, true)}
          onSubmit={() => setSubmits(true)}
          onView={() => navigate('Car', { carId: car.carId })}
        />
        {car.photos && <CarImageSection carItem={car} {...sharing} {...badgeInfo.chips} />}
        <View style={styles.facts}>
          <View style={styles.line}>
            <Text role="heading" style={styles.title}>
              {fullCarTitle(attributes)}
            </Text>
            <Fact icon="eye-outline">{views} Views</Fact>
          </View>
          {car.bidsEnabled && <ListingBidBox car={car} isSeller={car.seller_id === user.userId} />}
          <View style={styles.line}>
            <Fact icon="location" long>
              {place}
            </Fact>
            <Fact icon="speedometer-outline">{odometerRange?.min} km</Fact>
          </View>
          {!car.bidsEnabled && (
            <View style={styles.line}>
              <Text style={styles.title}>{price ? formatCurrency(price.buy_now_price) : 'N/A'}</Text>
              <Ionicons
                name={car.wishlist ? 'heart' : 'heart-outline'}
                size={24}
                color={car.wishlist ? Colors.red : Colors.labelColor}
              />
            </View>
          )}
        </View>
        <CertificationBanner car={car} price={carPrice(car)} />
        <CarTabs car={car} />
      </ScrollView>
      <BuyerActions car={car} />
      <BadgeInfoSheet {...badgeInfo.sheet} />
      {submits && <SubmitReview listing={car} user={user} save={save} onClose={() => setSubmits(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: END_SPACE, backgroundColor: Colors.white },
  facts: { gap: 10, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { ...Texts.title, flex: 1, color: Colors.labelColor },
});
