import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { GlobalStyle } from '@/theme';

import { useFootBar } from './floating';

interface FootBarProps {
  /** Takes room of its own below the page, which then ends above it. */
  below?: boolean;
}

/** Buttons that stay at the foot of a screen, over the end of its page. */
export function FootBar({ below, children }: PropsWithChildren<FootBarProps>) {
  const { style, onLayout } = useFootBar(GlobalStyle.buttonContainer.paddingVertical);
  return (
    <View style={[GlobalStyle.buttonContainer, style, below && styles.below]} onLayout={onLayout}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ below: { position: 'relative', marginTop: 'auto' } });
