import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { UIOutlineButton } from '@/components/buttons/UIOutlineButton';
import { Overlay } from '@/components/overlays/Overlay';
import { FootBar } from '@/components/page/FootBar';
import { Colors } from '@/theme';

import { BackModal, type BackModalHandle } from './BackModal';

interface WizardBarProps {
  action?: string;
  /** Pale while something is missing; a press may still say what. */
  ready: boolean;
  /** Takes no press at all. */
  disabled?: boolean;
  loading?: boolean;
  onAction: () => void;
}

/** The way out of a wizard and the way on, at the foot of each of its tabs. */
export function WizardBar({ action = 'Next', ready, disabled, loading = false, onAction }: WizardBarProps) {
  const exit = useRef<BackModalHandle>(null);
  return (
    <>
      <FootBar below>
        <ButtonPair style={styles.pair}>
          <UIOutlineButton text="Exit" size="large" onPress={() => exit.current?.present()} />
          <UIButton
            text={action}
            size="large"
            loading={loading}
            disabled={disabled || loading}
            containerStyle={ready ? styles.ready : styles.pale}
            textStyle={!ready && styles.paleText}
            onPress={onAction}
          />
        </ButtonPair>
      </FootBar>
      <BackModal ref={exit} />
      {/* What is changed after the press wouldn't be saved. */}
      <Overlay aria-label="Please wait" visible={loading} />
    </>
  );
}

const styles = StyleSheet.create({
  pair: { flexGrow: 1 },
  ready: { backgroundColor: Colors.orange },
  pale: { backgroundColor: '#FCD299' },
  paleText: { color: Colors.labelColor },
});
