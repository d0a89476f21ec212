import { useNavigation } from '@react-navigation/native';

import { serviceStatus } from '@/api/updateListing';
import { WizardBar } from '@/kits/listing/frame/WizardBar';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { ServiceSubscription } from '@/kits/plans/ServiceSubscription';
import { usePlanPurchase } from '@/kits/plans/usePlanPurchase';
import { finishIn } from '@/shell/navigation';
import { useFlip } from '@/store/useFlip';

import { Service } from './Service';

/** The listing as buyers will see it. "Finish" offers a provider without a paid plan one, and leaves the wizard. */
export function PreviewTab({ listing, user }: TabProps<'service'>) {
  const navigation = useNavigation();
  const purchase = usePlanPurchase('service');
  // Others may own a service too, but have neither a hub nor a provider's plan.
  const isProvider = user.role === 'service';
  const leave = () => {
    if (isProvider) finishIn('MyServicesStack', { name: 'MyServices' });
    else if (navigation.canGoBack()) navigation.goBack();
  };
  useFlip(
    ({ payments }) => payments.serviceSubscribed,
    () => navigation.isFocused() && leave(),
  );

  const lacksPlan = isProvider && user.subscriptionType?.includes('free');
  const isUnderReview = listing.status === serviceStatus.submission;
  return (
    <>
      <Service service={listing} />
      <WizardBar
        action="Finish"
        ready={isUnderReview}
        disabled={!isUnderReview}
        onAction={lacksPlan ? purchase.show : leave}
      />
      <ServiceSubscription purchase={purchase} onClose={leave} />
    </>
  );
}
