import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { GlobalStyle } from '@/theme';

import { useFootBar } from './floating';

/** Buttons that stay at the foot of a screen, over the end of its page. */
export const FootBar = ({ children }: PropsWithChildren) => (
  <View style={GlobalStyle.buttonContainer} onLayout={useFootBar()}>
    {children}
  </View>
);
