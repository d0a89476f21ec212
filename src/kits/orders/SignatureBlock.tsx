import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { Locked } from '@/components/fields/Locked';
import { Colors, Fonts } from '@/theme';

import { SignaturePad } from './SignaturePad';

interface SignatureBlockProps {
  /** A PNG as a data address; the host uploads it. */
  signature?: string | null;
  onChange: (signature: string) => void;
  /** The page must not scroll while this says true. */
  onSigning: (signing: boolean) => void;
  disabled?: boolean;
  heading?: string;
  height?: number;
}

export function SignatureBlock(props: SignatureBlockProps) {
  const { signature, onChange, onSigning, disabled = false } = props;
  const { heading = 'Please sign using your finger:', height = 100 } = props;
  // A page that takes the block away under the finger would never scroll again.
  const stop = useEffectEvent(() => onSigning(false));
  useEffect(() => () => stop(), []);
  return (
    <View style={styles.block}>
      <Text style={styles.heading}>{heading}</Text>
      <Locked when={disabled} style={[styles.frame, { height }]}>
        <SignaturePad
          signData={signature}
          setsignData={onChange}
          onBegin={() => onSigning(true)}
          onEnd={() => onSigning(false)}
        />
      </Locked>
      <UIButton
        text="Clear"
        type="secondary"
        disabled={!signature || disabled}
        containerStyle={styles.clear}
        textStyle={!signature && styles.nothingToClear}
        onPress={() => onChange('')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  heading: { ...Fonts.fontBold, ...Fonts.sub2, color: Colors.darkText },
  frame: { borderWidth: 1, borderColor: Colors.lightGray },
  clear: { width: '25%' },
  nothingToClear: { color: Colors.black },
});
