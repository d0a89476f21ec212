import { useNavigation } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';

import { sendOnce } from '@/api/lostAnswer';
import type { CarBidStatus, UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { logEvent, ScreenNames, useLoadEvent } from '@/shell/analytics';
import { useStore } from '@/store';
import { mergeUser } from '@/store/session';
import { useFlip } from '@/store/useFlip';
import { serverTime } from '@/utils/clock';

import { bidPhase, fetchBidStatus } from './bidding';
import { useBidsSocket } from './useBidsSocket';

type Names = Pick<UserAccount, 'firstName' | 'lastName'>;

/**
 * How the bidding on a car stands for the user, kept up to date while the screen is on view. The car's seller follows it,
 * too, but is no visitor, and may be refused.
 */
export function useBidding(carId: string, isNeeded: boolean, isSeller = false) {
  const client = useQueryClient();
  const { isFocused } = useNavigation();
  const email = useStore(({ user }) => user.user?.email ?? '');
  const queryKey = ['bidding', carId, email];
  const { data, isError, refetch } = useQuery({
    queryKey,
    queryFn: () => fetchBidStatus(carId, email),
    enabled: isNeeded,
    // Nobody tells when the seller begins another round.
    refetchInterval: ({ state: { status, data: now } }) => {
      const isOver = bidPhase({ bidsTimeStamp: now?.timer }, serverTime()) === 'over';
      return isOver && status === 'success' && isFocused() && 60_000;
    },
    staleTime: 1000,
    meta: isSeller ? {} : { errorToast: "Couldn't get bid" },
  });

  useLoadEvent(data !== undefined && !isSeller, 'view_car_mobile_click', ScreenNames.BUYER_CAR_DETAILS, {
    carId,
  });

  /** An answer that is still on its way tells what was. A screen beneath another one reads when it comes back. */
  async function read() {
    if (!isNeeded || !isFocused()) return undefined;
    await client.cancelQueries({ queryKey });
    return (await refetch()).data;
  }
  const announce = useBidsSocket(carId, isNeeded, {
    // Not what has been read just now, or is on its way.
    onOpen: () => void client.refetchQueries({ queryKey, stale: true }, { cancelRefetch: false }),
    onNews: () => void read(),
  });
  useFlip(
    ({ payments, ui }) =>
      [payments.bookNowPayment, payments.getMoreBidsPayment, ui.closePhonepayPopup].join(),
    read,
  );

  /** Somebody may have gone higher at once: then the user has one more bid than before, and one less to make. */
  async function hasCounted(amount: string, before: CarBidStatus | undefined) {
    const now = await fetchBidStatus(carId, email);
    if (now.highestBidder) return now.highestBid === Number(amount);
    return now.bidExists && before && (!before.bidExists || Number(now.bidsLeft) < Number(before.bidsLeft));
  }

  async function placeBid(amount: string, names?: Names) {
    try {
      await sendOnce<unknown, CarBidStatus>(
        ['car/bid', carId, amount],
        () => api.post('car/bid', { amount, carId, ...names }),
        ({ before }) => hasCounted(amount, before),
        { before: () => data },
      );
    } catch (error) {
      // Others may have gone higher.
      await read();
      throw error;
    }
    announce();
    client.setQueryData<CarBidStatus>(
      queryKey,
      (held) =>
        held && {
          ...held,
          bidExists: true,
          highestBid: Math.max(held.highestBid ?? 0, Number(amount)),
          bidsLeft: (held.bidsLeft ?? 1) - 1,
        },
    );
    if (names) mergeUser(email, names);
    void read();
    logEvent('add_bid_mobile_click', ScreenNames.BUYER_CAR_DETAILS, { carId });
  }

  return { status: data, failed: isError, read, placeBid };
}

export type Bidding = ReturnType<typeof useBidding>;
