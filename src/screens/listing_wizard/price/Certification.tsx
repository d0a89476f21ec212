import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { SOMETHING_WENT_WRONG, errorText } from '@/api/errors';
import { updateListing } from '@/api/updateListing';
import { UIButton } from '@/components/buttons/UIButton';
import { StatusTag } from '@/components/page/StatusTag';
import { Loaded } from '@/components/states/Loaded';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { startPayment } from '@/kits/plans/startPayment';
import { usePlans } from '@/kits/plans/usePlans';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { PackageDetails } from './PackageDetails';
import { styles } from './price.styles';

/** Private sellers pay for the certification of their car; for all others a request will do. */
export function Certification({
  listing,
  user,
  setListing,
}: Pick<TabProps, 'listing' | 'user' | 'setListing'>) {
  const { carId, certifier } = listing;
  return (
    <>
      <Text style={[styles.text, styles.centred]}>
        To participate in the auction event, please certify your car first.
      </Text>
      {user.role === 'user' ? (
        <PaidCertification carId={carId} certifier={certifier} />
      ) : (
        <CertificationRequest carId={carId} certifier={certifier} setListing={setListing} />
      )}
    </>
  );
}

type CertificationProps = Pick<TabProps['listing'], 'carId' | 'certifier'>;

function PaidCertification({ carId, certifier }: CertificationProps) {
  const query = usePlans('car');
  const payment = useAction(
    () => startPayment({ type: 'certified', carId, subType: 'car' }),
    (error) => errorToast(errorText(error, 'error')),
  );
  return (
    <Loaded query={query}>
      {(plans) => {
        const plan = plans.find(({ type }) => type === 'certified');
        if (!plan) return null;
        return (
          <>
            {plan.visible && (
              <CertifyButton
                offer={`Click Here To Certify (₹${plan.amount ?? 0})`}
                certifier={certifier}
                icon={certifier && <StatusTag text="Paid" />}
                request={payment}
              />
            )}
            <PackageDetails plan={plan} />
          </>
        );
      }}
    </Loaded>
  );
}

function CertificationRequest({
  carId,
  certifier,
  setListing,
}: CertificationProps & Pick<TabProps, 'setListing'>) {
  const request = useAction(
    async () => {
      setListing(await updateListing('car', carId, 'certification'));
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  return <CertifyButton offer="Request For Certification" certifier={certifier} request={request} />;
}

interface CertifyButtonProps {
  offer: string;
  certifier?: string;
  icon?: ReactNode;
  request: { busy: boolean; run: () => void };
}

const CertifyButton = ({ offer, certifier, icon, request }: CertifyButtonProps) => (
  <UIButton
    text={certifier ? 'Certification In Progress' : offer}
    type={certifier ? 'primary' : 'secondary'}
    size="large"
    icon={icon}
    iconPosition="right"
    loading={request.busy}
    done={Boolean(certifier)}
    onPress={() => request.run()}
  />
);
