import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { UserAccount } from '@/api/records';
import { WizardBar } from '@/kits/listing/frame/WizardBar';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { DealerSubscription } from '@/kits/plans/DealerSubscription';
import { usePlanPurchase } from '@/kits/plans/usePlanPurchase';
import { UserSubscription } from '@/kits/plans/UserSubscription';
import { finishIn } from '@/shell/navigation';
import { useFlip } from '@/store/useFlip';

import { isUnderReview } from '../carUpload/completeness';
import { CarSubmitModal } from '../submitted/CarSubmitModal';
import { ListingPreview } from './ListingPreview';

/** Providers of services have no vehicles of their own to go back to. */
const leave = ({ role }: UserAccount) =>
  role === 'service'
    ? finishIn('Sell', { name: 'Sell' })
    : finishIn('MyVehiclesStack', { name: 'MyVehicles' });

/** The listing while the operator looks at it. "Finish" offers a better plan once, and then leaves the wizard. */
export function PreviewTab({ listing, user, save }: TabProps) {
  // The operator hasn't decided yet when sellers are to see it.
  const [thanks, setThanks] = useState(false);
  const { isFocused } = useNavigation();
  const { badges, certifier } = listing;
  const ofDealer = usePlanPurchase('dealer');
  const ofCar = usePlanPurchase('car', { car: listing });
  const ownPlan = ofDealer.plans.find(({ type }) => type === user.subscriptionType);
  const canUpgrade = ofDealer.plans.some(
    ({ visible, amount = 0 }) => visible && ownPlan && amount > (ownPlan.amount ?? 0),
  );

  // A dealer has bought a better one.
  useFlip(
    (state) => state.user.user?.subscriptionType,
    () => {
      if (user.role === 'dealer' && isFocused()) leave(user);
    },
  );

  const finish = () => {
    if (user.role === 'dealer') return canUpgrade ? ofDealer.show() : leave(user);
    const needsPlan = !badges?.length && !certifier;
    return user.role !== 'user' || needsPlan ? ofCar.show() : leave(user);
  };
  const isReady = isUnderReview(listing);
  return (
    <>
      <ListingPreview listing={listing} user={user} save={save} />
      <WizardBar action="Finish" ready={isReady} disabled={!isReady} onAction={finish} />
      <DealerSubscription purchase={ofDealer} onClose={() => leave(user)} />
      <UserSubscription purchase={ofCar} badges={badges} certifier={certifier} onClose={() => leave(user)} />
      <CarSubmitModal
        visible={thanks}
        product={listing}
        user={user}
        onClose={() => setThanks(false)}
        onLeave={() => leave(user)}
      />
    </>
  );
}
