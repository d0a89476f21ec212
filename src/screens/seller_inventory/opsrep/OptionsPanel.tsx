import { StyleSheet, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { Colors, Shadows } from '@/theme';

interface OptionsPanelProps {
  state: { sold?: boolean; visible?: boolean; status: string };
  loadingBuyers: boolean;
  onEdit: () => void;
  onOffers: () => void;
  onSold: () => void;
  onBuyers: () => void;
}

/** What else can be done about a car; it lies over the card. */
export function OptionsPanel({ state, loadingBuyers, ...press }: OptionsPanelProps) {
  const { sold = false, visible = false, status } = state;
  const accepted = status === 'CAR_BID_ACCEPTED';
  const expired = status === 'CAR_BID_EXPIRED';
  return (
    <View style={styles.panel}>
      {!sold && !visible && !accepted && (
        <UIButton text="Edit Listing" type="outline" size="small" disabled={expired} onPress={press.onEdit} />
      )}
      <UIButton text="View Offers" type="outline" size="small" onPress={press.onOffers} />
      {!sold && (visible || accepted || expired) && (
        <UIButton
          text="Already Sold?"
          size="small"
          containerStyle={styles.sold}
          textStyle={styles.darkText}
          onPress={press.onSold}
        />
      )}
      {visible && (
        <UIButton
          text="Buyers"
          size="small"
          containerStyle={styles.buyers}
          textStyle={styles.darkText}
          loading={loadingBuyers}
          onPress={press.onBuyers}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 6, padding: 8, borderRadius: 10, backgroundColor: Colors.white, ...Shadows.dialog },
  sold: { backgroundColor: Colors.yellowDark },
  buyers: { backgroundColor: Colors.yellow },
  darkText: { color: Colors.black },
});
