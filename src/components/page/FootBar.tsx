import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { GlobalStyle } from '@/theme';

import { useFootBar } from './floating';

interface FootBarProps {
  /** Takes room of its own below the page, which then ends above it. */
  below?: boolean;
}

/** Buttons that stay at the foot of a screen, over the end of its page. */
export const FootBar = ({ below, children }: PropsWithChildren<FootBarProps>) => (
  <View style={[GlobalStyle.buttonContainer, below && styles.below]} onLayout={useFootBar()}>
    {children}
  </View>
);

const styles = StyleSheet.create({ below: { position: 'relative', marginTop: 'auto' } });
