import { useQuery, useQueryClient } from '@tanstack/react-query';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { Email } from '@/api/records';
import { bidSummary } from '@/api/records/bidding';
import { api } from '@/api/request';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { logEvent, ScreenNames, useLoadEvent } from '@/shell/analytics';

import type { BidRow, BidSide } from './bidRules';
import { useDecision } from './useDecision';

interface BidsOf {
  /** The dealer for whom a sales agent looks. */
  dealerId?: Email;
  /** Only the bids of this auction event. */
  eventId?: string;
}

/** Every bidding in which the user takes part, and the owner's word on one of them. */
export function useBids({ dealerId, eventId }: BidsOf, decided: () => void) {
  const client = useQueryClient();
  const queryKey = ['bids', dealerId, eventId];
  const query = useQuery({
    queryKey,
    queryFn: async (): Promise<BidRow[]> => {
      const { buyer, seller } = await api.get('car/bids', {
        eventId,
        dealerId,
      });
      const rowsOf = (rows: unknown, type: BidSide) =>
        required(listOf(bidSummary)(rows)).map((row) => ({ ...row, type }));
      return [...rowsOf(buyer, 'Buying'), ...rowsOf(seller, 'Selling')];
    },
    meta: { errorToast: SOMETHING_WENT_WRONG },
  });
  useRefetchOnFocus(query.refetch);
  useLoadEvent(query.data !== undefined, 'get_all_bids_mobile_click', ScreenNames.MY_VEHICLES_BIDS);

  const wordOn = async (carId: string) => {
    const { data } = await query.refetch({ throwOnError: true });
    return data?.find((row) => row.carId === carId && row.type === 'Selling')?.sellerAgreed;
  };
  const decision = useDecision(({ carId, accept }) => {
    client.setQueryData<BidRow[]>(queryKey, (rows) =>
      rows?.map((row) => (row.carId === carId ? { ...row, sellerAgreed: accept ? 'Yes' : 'No' } : row)),
    );
    logEvent('update_bid_mobile_click', ScreenNames.MY_VEHICLES_BIDS, { carId });
    decided();
  }, wordOn);
  return { query, decision };
}
