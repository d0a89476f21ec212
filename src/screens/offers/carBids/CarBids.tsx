import { useQuery, useQueryClient } from '@tanstack/react-query';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import { knowing } from '@/api/fields';
import type { BidSummary, CarListing, Email, SlotInvoice, UserAccount } from '@/api/records';
import { bidSummary, slotInvoice } from '@/api/records/bidding';
import { carListing } from '@/api/records/car';
import { api } from '@/api/request';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { Loaded } from '@/components/states/Loaded';
import { useDecision } from '@/kits/auction/bids/useDecision';
import { PlanGate } from '@/kits/plans/PlanGate';
import { logEvent, ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { UserPage } from '@/shell/UserPage';
import { useFlip } from '@/store/useFlip';
import { carTitle } from '@/utils/format';
import { errorToast } from '@/utils/toasts';
import { useStillHere } from '@/utils/useStillHere';

import { Bidding } from './Bidding';

/** The bidding on one car: its owner sees all bids and decides, a bidder sees the own ones and books a slot. */
export const CarBids = ({ route }: ScreenProps<'CarBids'>) => (
  <UserPage>{(user) => <BidsOfCar user={user} {...route.params} />}</UserPage>
);

interface BidsOfCarProps {
  user: UserAccount;
  carId: string;
  dealerId?: Email;
}

interface Details {
  carItem: CarListing;
  bidDetails: BidSummary;
  invoice?: SlotInvoice['invoice'];
}

async function readBidding(carId: string, user: string): Promise<Details> {
  const query = { carId, type: 'details', user };
  const reply = await api.get('car/bid', query);
  const carItem = required(knowing({ carId }, carListing)(reply.carItem));
  const bidDetails = required(knowing({ carId }, bidSummary)(reply.bidDetails));
  const id = bidDetails.invoiceId;
  // Without it the screen still leads to the slot.
  const slot = id
    ? slotInvoice(await api.get('invoice', { id }).catch(() => errorToast(SOMETHING_WENT_WRONG)))
    : undefined;
  return { carItem, bidDetails, invoice: slot?.invoice };
}

function BidsOfCar({ user, carId, dealerId }: BidsOfCarProps) {
  useRegisterScreen(ScreenNames.MY_VEHICLES_BIDS);
  const client = useQueryClient();
  const isHere = useStillHere();
  /** A sales agent sees what the dealer would. */
  const email = dealerId ?? user.email;
  const queryKey = ['bids on car', carId, email];
  const query = useQuery({
    queryKey,
    queryFn: () => readBidding(carId, email),
    meta: { errorToast: SOMETHING_WENT_WRONG },
  });
  useRefetchOnFocus(query.refetch);

  useFlip(
    ({ payments }) => payments.bookNowPayment,
    async () => {
      const before = query.data?.bidDetails.invoiceId;
      const { data } = await query.refetch();
      const invoiceId = data?.bidDetails.invoiceId;
      if (invoiceId && invoiceId !== before && isHere()) navigate('SlotDetails', { invoiceId });
    },
  );
  const wordOnBid = async () => (await query.refetch({ throwOnError: true })).data?.bidDetails.sellerAgreed;
  const decision = useDecision(({ accept }) => {
    client.setQueryData<Details>(
      queryKey,
      (held) => held && { ...held, bidDetails: { ...held.bidDetails, sellerAgreed: accept ? 'Yes' : 'No' } },
    );
    logEvent('update_bid_carbids_mobile_click', ScreenNames.MY_VEHICLES_BIDS, { carId });
  }, wordOnBid);

  return (
    <Page title={carTitle(query.data?.carItem.attributes)} from="Back" scrolls={false}>
      <Loaded query={query}>
        {({ carItem, bidDetails, invoice }) => {
          const bidding = (
            <Bidding
              car={carItem}
              bidding={bidDetails}
              hasInvoice={Boolean(invoice)}
              email={email}
              decision={decision}
              refresh={query.refetch}
            />
          );
          if (bidDetails.user !== email) return bidding;
          return (
            <PlanGate item="bids" car={carItem}>
              {bidding}
            </PlanGate>
          );
        }}
      </Loaded>
    </Page>
  );
}
