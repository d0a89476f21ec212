import type { UserAccount } from '@/api/records';
import { DealerSubscription } from '@/screens/payments/plans/DealerSubscription';
import { usePlanPurchase } from '@/screens/payments/plans/usePlanPurchase';
import { UserSubscription } from '@/screens/payments/plans/UserSubscription';
import { openTab, resetTab } from '@/shell/navigation';

import type { TabProps } from '../frame/wizardTabs';
import { WizardBar } from '../frame/WizardBar';
import { isUnderReview } from '../carUpload/completeness';
import { ListingPreview } from './ListingPreview';

/** Providers of services have no vehicles of their own to go back to. */
const leave = ({ role }: UserAccount) =>
  role === 'service' ? openTab('Sell') : resetTab('MyVehiclesStack', { name: 'MyVehicles' });

/** The listing while the operator looks at it. "Finish" offers a better plan once, and then leaves the wizard. */
export function PreviewTab({ listing, user }: TabProps) {
  const { carId, badges = [], certifier } = listing;
  const ofDealer = usePlanPurchase('dealer');
  const ofCar = usePlanPurchase('car', { carId });
  const ownPlan = ofDealer.plans.find(({ type }) => type === user.subscriptionType);
  const canUpgrade = ofDealer.plans.some(
    ({ visible, amount = 0 }) => visible && ownPlan && amount > (ownPlan.amount ?? 0),
  );

  const finish = () => {
    if (user.role === 'dealer') return canUpgrade ? ofDealer.show() : leave(user);
    const hasPlan = badges.length > 0 || Boolean(certifier);
    return user.role === 'user' && !hasPlan ? ofCar.show() : leave(user);
  };
  const isReady = isUnderReview(listing);
  return (
    <>
      <ListingPreview car={listing} isSeller={listing.seller_id === user.userId} />
      <WizardBar action="Finish" ready={isReady} disabled={!isReady} onAction={finish} />
      <DealerSubscription purchase={ofDealer} onClose={() => leave(user)} />
      <UserSubscription purchase={ofCar} badges={badges} certifier={certifier} onClose={() => leave(user)} />
    </>
  );
}
