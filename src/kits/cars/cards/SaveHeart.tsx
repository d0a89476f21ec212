import Ionicons from '@expo/vector-icons/Ionicons';

import type { SavedMark } from '@/api/records';
import { CardButton } from '@/components/buttons/CardButton';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { useSaved } from '@/store/useSaved';
import { Colors } from '@/theme';

interface SaveHeartProps {
  carId: string;
  /** The user's own entry, where the car's record tells it. */
  mark?: SavedMark | null;
  log?: (action: 'add' | 'remove', carId: string) => void;
}

const logOnCard = (action: string, carId: string) =>
  void logEvent(`buy_wishlist_${action}_mobile_click`, ScreenNames.BUY_CAR_CARD, { action, carId });

export function SaveHeart({ carId, mark, log = logOnCard }: SaveHeartProps) {
  const { saved, busy, toggle } = useSaved(carId, { mark });

  function press() {
    const action = toggle();
    if (action) log(action, carId);
  }

  return (
    <CardButton label={saved ? 'Remove from wishlist' : 'Add to wishlist'} busy={busy} onPress={press}>
      <Ionicons
        name={saved ? 'heart' : 'heart-outline'}
        size={22}
        color={saved ? Colors.red : Colors.black}
      />
    </CardButton>
  );
}
