import { useState } from 'react';

import { useBidRange } from '@/kits/auction/events/useBidRange';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import type { PickedTime } from '@/utils/pickedTime';
import { digitsOnly, useField } from '@/utils/useField';

import { savedExpiry } from './bidding';

const rounded = (price?: number) => (price ? Math.round(price) : undefined);

/** What the seller asks for by either method of sale: it outlasts a look at the other one. */
export function useTerms(listing: TabProps['listing']) {
  const { marketPrice } = listing;
  const price = useField({
    accepts: digitsOnly,
    initial: String(listing.price?.buy_now_price ?? ''),
    follows: true,
  });
  const from = Number(listing.bidsStartingPrice) || rounded(marketPrice?.minData?.average);
  const to = Number(listing.bidsEndingPrice) || rounded(marketPrice?.maxData?.average);
  const bids = useBidRange(from, to);
  const [picked, setExpiry] = useState<PickedTime>();
  return {
    price,
    bids,
    proposed: { from, to },
    expiry: picked ?? savedExpiry(listing),
    setExpiry,
    unsaved: price.changed || bids.start.changed || bids.end.changed || picked !== undefined,
  };
}

export interface PaneProps extends TabProps {
  terms: ReturnType<typeof useTerms>;
}
