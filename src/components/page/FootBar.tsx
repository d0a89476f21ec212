import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GlobalStyle } from '@/theme';

import { useFootBar } from './floating';

/** Buttons that stay at the foot of a screen, over the end of its page. */
export function FootBar({ children }: PropsWithChildren) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={[
        GlobalStyle.buttonContainer,
        { paddingBottom: GlobalStyle.buttonContainer.paddingVertical + bottom },
      ]}
      onLayout={useFootBar()}
    >
      {children}
    </View>
  );
}
