/*
 * Draws the heart that saves a car or takes it back, with the state and the change itself left to
 * useSaved. The label and icon both follow the saved flag.
 */
import Ionicons from '@expo/vector-icons/Ionicons';

import { logEvent, ScreenNames } from '@/shell/analytics';
import { useSaved } from '@/store/useSaved';
import { Colors } from '@/theme';
import { CardButton } from '@/components/buttons/CardButton';

export function SaveHeart({ carId }: { carId: string }) {
  const { saved, busy, toggle } = useSaved(carId);

  function press() {
    // A press that yields no action is not logged; otherwise the action becomes part of the
    // event's name.
    const action = toggle();
    if (action) {
      logEvent(`buy_wishlist_${action}_mobile_click`, ScreenNames.BUY_CAR_CARD, { action, carId });
    }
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
