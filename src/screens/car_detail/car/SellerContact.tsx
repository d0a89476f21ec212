import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useImperativeHandle, useState, type Ref } from 'react';

import type { CarListing } from '@/api/records';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { useStore } from '@/store';

import { DealWithOutBuyModal } from './DealWithOutBuyModal';
import { SellerCard } from './SellerCard';

export interface SellerContactHandle {
  open: () => void;
}

interface SellerContactProps {
  ref: Ref<SellerContactHandle>;
  car: CarListing;
  /** Names the user to the seller as a buyer. */
  register: () => void;
  /** Opens by itself for whoever comes from the own vehicles. */
  opensOnArrival: boolean;
}

const log = (event: string) => logEvent(event, ScreenNames.BUYER_CAR_DETAILS);

/** How to reach the seller, once the user has shown who he is or has put that off. */
export function SellerContact({ ref, car, register, opensOnArrival }: SellerContactProps) {
  const user = useStore((state) => state.user.user);
  const { isFocused } = useNavigation();
  const { key } = useRoute();
  const isVerified = Boolean(user?.userVerified);
  const fromMyVehicles = useNavigationState(
    ({ routes }) => routes[routes.findIndex((route) => route.key === key) - 1]?.name === 'MyVehicles',
  );
  const [opensNow] = useState(opensOnArrival && fromMyVehicles && isFocused());
  const [isChecking, setIsChecking] = useState(opensNow && !isVerified);
  const [isShown, setIsShown] = useState(opensNow && isVerified);
  const [skipped, setSkipped] = useState(false);
  const arrive = useEffectEvent(() => opensNow && isVerified && register());
  useEffect(() => void arrive(), []);

  const open = () => {
    if (isVerified || skipped) setIsShown(true);
    else {
      setIsChecking(true);
      log('toggle_deal_modal_mobile_click');
    }
    register();
    log('deal_with_out_buy_mobile_click');
  };
  useImperativeHandle(ref, () => ({ open }));

  return (
    <>
      <DealWithOutBuyModal
        dealModal={isChecking}
        setdealModal={setIsChecking}
        // It comes a second after the check, when the user may have gone on.
        setsellerInfoModal={(shown) => setIsShown(shown && isFocused())}
        setSkipVerification={() => {
          setIsChecking(false);
          setSkipped(true);
          setIsShown(true);
        }}
      />
      <SellerCard car={car} isShown={isShown} setIsShown={setIsShown} />
    </>
  );
}
