import { StyleSheet } from 'react-native';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { UIOutlineButton } from '@/components/buttons/UIOutlineButton';
import { Colors } from '@/theme';

import { FootBar } from './FootBar';

interface CheckoutButtonsProps {
  /** What the right button says. */
  action: string;
  enabled: boolean;
  loading: boolean;
  onAction: () => void;
  onExit: () => void;
  /** Below the step instead of in a bar at the foot of the screen. */
  inline?: boolean;
}

/** The way out of the checkout and the way on, below each of its steps. */
export const CheckoutButtons = (props: CheckoutButtonsProps) => {
  const { action, enabled, loading, onAction, onExit, inline = false } = props;
  const buttons = (
    <ButtonPair style={styles.pair}>
      <UIOutlineButton text="Exit" size="large" disabled={loading} onPress={onExit} />
      <UIButton
        text={action}
        loading={loading}
        disabled={!enabled || loading}
        size="large"
        containerStyle={enabled ? styles.on : styles.off}
        textStyle={!enabled && styles.offText}
        onPress={onAction}
      />
    </ButtonPair>
  );
  return inline ? buttons : <FootBar>{buttons}</FootBar>;
};

const styles = StyleSheet.create({
  pair: { flexGrow: 1 },
  on: { backgroundColor: Colors.orange },
  off: { backgroundColor: Colors.lightGray },
  offText: { color: Colors.black },
});
