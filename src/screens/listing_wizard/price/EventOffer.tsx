import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { SOMETHING_WENT_WRONG, errorText } from '@/api/errors';
import type { CarListing } from '@/api/records';
import { updateListing } from '@/api/updateListing';
import { UIButton } from '@/components/buttons/UIButton';
import { errorToast } from '@/components/overlays/toasts';
import { StatusTag } from '@/components/page/StatusTag';
import { Loaded } from '@/components/states/Loaded';
import { PackageDetails } from '@/screens/payments/plans/PackageDetails';
import type { useEntitlement } from '@/screens/payments/plans/useEntitlement';
import { usePlans } from '@/screens/payments/plans/usePlans';
import { startPayment } from '@/screens/payments/startPayment';
import { navigate } from '@/shell/navigation';
import { useAction } from '@/utils/useAction';

import { AddAuctionModal } from '../auction/AddAuctionModal';
import { useAddToEvent } from '../auction/useAddToEvent';
import type { useBidRange } from '../auction/useBidRange';
import type { TabProps } from '../frame/wizardTabs';
import { styles } from './price.styles';

interface EventOfferProps extends Pick<TabProps, 'listing' | 'user' | 'setListing'> {
  bids: ReturnType<typeof useBidRange>;
  may: ReturnType<typeof useEntitlement>;
}

/** The way into an auction event, which takes certified cars only: others are offered the certification first. */
export function EventOffer({ bids, may, ...props }: EventOfferProps) {
  const isCertified = props.listing.badges?.includes('certified');
  if (!may(isCertified ? 'auctionEvents' : 'certifications')) return null;
  return isCertified ? <EventEntry bids={bids} {...props} /> : <Certification {...props} />;
}

const hasStarted = (event: TabProps['listing']['auctionDetails']) =>
  event !== undefined && event.startDate < Date.now();

function EventEntry({ listing, bids, setListing }: Omit<EventOfferProps, 'may'>) {
  const { carId, auctionEvent, auctionDetails } = listing;
  const adding = useAddToEvent({ bids, onAdded: setListing });
  if (auctionEvent && hasStarted(auctionDetails)) {
    const open = () => navigate('CarBids', { carId, type: 'Selling' });
    return <UIButton text="See Bid Details" type="secondary" size="large" onPress={open} />;
  }
  return (
    <>
      <Text style={[styles.text, styles.centred]}>Do you want to participate in an auction event?</Text>
      <UIButton
        text={auctionEvent ? 'Change Event' : 'Add To Event'}
        kind={auctionEvent ? 'success' : undefined}
        size="large"
        onPress={() => adding.show(listing)}
      />
      <AddAuctionModal adding={adding} />
    </>
  );
}

function Certification({ listing, user, setListing }: Omit<EventOfferProps, 'may' | 'bids'>) {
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
                offer={`Click Here To Certify (₹${plan.amount})`}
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
      const item = await updateListing<'car', Partial<CarListing>>('car', carId, 'certification');
      setListing({ certifier: item?.certifier });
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
