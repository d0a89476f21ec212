import { Text } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { DealerSubscription } from '@/kits/plans/DealerSubscription';
import { wouldEntitle } from '@/kits/plans/entitlements';
import { usePlanPurchase } from '@/kits/plans/usePlanPurchase';
import { UserSubscription } from '@/kits/plans/UserSubscription';
import { useStore } from '@/store';

import { styles } from './price.styles';

/** Stands in for the bids of a seller whose plan doesn't include them, and offers the plans that do. */
export function LockedBids({ listing, user }: Pick<TabProps, 'listing' | 'user'>) {
  const isDealer = user.role === 'dealer';
  const plans = useStore((state) => state.subscriptions.combinedList);
  const isOffered = (type: string) => wouldEntitle(user, plans, isDealer ? undefined : listing, 'bids', type);
  const ofDealer = usePlanPurchase('dealer', { isOffered });
  const ofCar = usePlanPurchase('car', { car: listing, isOffered });
  return (
    <>
      <UIButton
        text={isDealer ? 'Upgrade Your Subscription' : 'Upgrade Your Car'}
        type="secondary"
        size="large"
        onPress={isDealer ? ofDealer.show : ofCar.show}
      />
      <Text style={[styles.text, styles.centred]}>
        To continue forward, please upgrade your {isDealer ? 'subscription.' : 'car.'}
      </Text>
      {isDealer ? (
        <DealerSubscription purchase={ofDealer} />
      ) : (
        <UserSubscription
          purchase={ofCar}
          badges={listing.badges}
          certifier={listing.certifier}
          protectedValue
        />
      )}
    </>
  );
}
