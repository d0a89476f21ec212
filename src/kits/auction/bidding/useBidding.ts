import { useNavigation } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';

import { sendOnce } from '@/api/lostAnswer';
import type { CarBidStatus, UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { useStore } from '@/store';
import { mergeUser } from '@/store/session';
import { useFlip } from '@/store/useFlip';

import { fetchBidStatus } from './bidding';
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
    queryFn: async () => {
      const status = await fetchBidStatus(carId, email);
      if (!isSeller) logEvent('view_car_mobile_click', ScreenNames.BUYER_CAR_DETAILS, { carId });
      return status;
    },
    enabled: isNeeded,
    meta: isSeller ? {} : { errorToast: "Couldn't get bid" },
  });

  /** An answer that is still on its way tells what was. A screen beneath another one reads when it comes back. */
  async function read() {
    if (!isNeeded || !isFocused()) return undefined;
    await client.cancelQueries({ queryKey });
    return (await refetch()).data;
  }
  const announce = useBidsSocket(carId, isNeeded, read);
  useFlip(
    ({ payments, ui }) =>
      [payments.bookNowPayment, payments.getMoreBidsPayment, ui.closePhonepayPopup].join(),
    read,
  );

  async function isHighest(amount: string) {
    const { highestBidder, highestBid } = await fetchBidStatus(carId, email);
    return highestBidder && highestBid === Number(amount);
  }

  async function placeBid(amount: string, names?: Names) {
    try {
      await sendOnce<unknown>(
        ['car/bid', carId, amount],
        () => api.post('car/bid', { amount, carId, ...names }),
        () => isHighest(amount),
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
