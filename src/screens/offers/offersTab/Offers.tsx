import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { CarListing, Email, SellerOffer, UserAccount } from '@/api/records';
import { sellerOffer } from '@/api/records/offers';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { END_SPACE } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { hasPaidBadge } from '@/kits/plans/entitlements';
import { useGrantedBadge } from '@/kits/plans/useGrantedBadge';
import { usePlanPurchase } from '@/kits/plans/usePlanPurchase';
import { usePlans } from '@/kits/plans/usePlans';
import { UserSubscription } from '@/kits/plans/UserSubscription';
import { systemAlert } from '@/platform/systemAlert';
import { navigate } from '@/shell/navigation';
import { Colors, Fonts, Shadows } from '@/theme';
import { isSold } from '@/utils/isSold';

import { ChoiceBox } from './ChoiceBox';
import { OfferRow } from './OfferRow';
import { isHighest } from './offerRules';
import { TimePeriods } from './TimePeriods';

const offerNotificationFrequencies = ['Immediately', 'Every 4 hours', 'Every 8 hours', 'Once a Daily'];
export const FAILED = 'Somethign went wrong';

interface OffersProps {
  user: UserAccount;
  car: Pick<CarListing, 'carId' | 'badges' | 'certifier' | 'status' | 'attributes'>;
  dealerId?: Email;
}

/** The offers as rows, each with its notifications and its time. */
export function Offers({ user, car, dealerId }: OffersProps) {
  const offers = useQuery({
    queryKey: ['offers on car', car.carId, dealerId],
    queryFn: async () => {
      const query = { carId: car.carId, userId: dealerId };
      const { Item } = await api.get('offer/seller', query);
      return required(listOf(sellerOffer)(Item ?? []));
    },
    meta: { errorToast: FAILED },
  });
  useRefetchOnFocus(offers.refetch);
  const paid = useGrantedBadge()(car);
  const { badges, certifier } = paid;
  const { data: plans = [] } = usePlans('car');
  const purchase = usePlanPurchase('car', { car: paid });
  const [selected, setSelected] = useState<{ id: string; box: 'bell' | 'clock' }>();

  const isOnPlan = Boolean(certifier) || hasPaidBadge({ badges }, plans, { certifiedCounts: true });
  const locked = user.role === 'user' && !isOnPlan && !isSold(car);
  const open = ({ id, sellerId }: SellerOffer) =>
    navigate('ChatBox', { id, userType: sellerId === user.email ? 'Seller' : 'Buyer' });

  return (
    <>
      <RowList
        data={offers.data}
        keyExtractor={({ id }) => id}
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh onRefresh={offers.refetch} />}
        ListHeaderComponent={
          <>
            {locked && (
              <View style={styles.banner}>
                <Text style={styles.bannerText}>
                  Upgrade now to unlock and view exclusive offers on cars!
                </Text>
                <UIButton
                  text="Upgrade"
                  type="secondary"
                  size="small"
                  containerStyle={styles.upgrade}
                  onPress={purchase.show}
                />
              </View>
            )}
            <Text role="heading" style={styles.heading}>
              All Offers
            </Text>
          </>
        }
        ListEmptyComponent={
          <Loaded query={offers} empty="No Offers">
            {() => null}
          </Loaded>
        }
        renderItem={({ item }) => (
          <OfferRow
            offer={item}
            isHighest={isHighest(item, offers.data ?? [])}
            locked={locked}
            onOpen={() => (locked ? purchase.show() : open(item))}
            onBell={() => setSelected({ id: item.id, box: 'bell' })}
            onClock={() => setSelected({ id: item.id, box: 'clock' })}
          />
        )}
      />
      {selected?.box === 'bell' && (
        <ChoiceBox
          label="Notifications of this offer"
          choices={offerNotificationFrequencies}
          chosen={offerNotificationFrequencies[0]}
          onChoose={(frequency) => void systemAlert(frequency)}
          onClose={() => setSelected(undefined)}
        />
      )}
      <TimePeriods
        offerId={selected?.box === 'clock' ? selected.id : undefined}
        onClose={() => setSelected(undefined)}
        onChanged={(id) => {
          // Another offer's box may be open by now.
          setSelected((now) => (now?.id === id ? undefined : now));
          void offers.refetch();
        }}
      />
      <UserSubscription purchase={purchase} badges={badges} certifier={certifier} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: END_SPACE },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    margin: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  bannerText: { ...Fonts.fontMedium, ...Fonts.sub2, flex: 1, color: Colors.darkText },
  upgrade: { width: 100 },
  heading: { ...Fonts.fontSemiBold, ...Fonts.h3, margin: 16, marginBottom: 8, color: Colors.labelColor },
});
