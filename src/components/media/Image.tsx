// eslint-disable-next-line no-restricted-imports -- the one place
import { Image as ExpoImage, type ImageProps } from 'expo-image';
import { useReducer } from 'react';

import { useTryAgain } from './useTryAgain';

/** A picture. Without a name it's decoration, which screen readers pass over; they would read out its file's name. */
export function Image({ accessibilityLabel = '', onError, ...picture }: ImageProps) {
  const [round, loadAnew] = useReducer((before: number) => before + 1, 0);
  const fail = useTryAgain(loadAnew);
  return (
    <ExpoImage
      key={round}
      accessibilityLabel={accessibilityLabel}
      {...picture}
      onError={(event) => {
        fail();
        onError?.(event);
      }}
    />
  );
}
