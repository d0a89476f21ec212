// eslint-disable-next-line no-restricted-imports -- the one place
import { Image as ExpoImage, type ImageProps } from 'expo-image';
import { useReducer, useState } from 'react';

import { useNetworkBack } from '@/platform/useNetworkBack';

interface RetriedImageProps extends ImageProps {
  /** It had failed and is being loaded anew, now that the network is back. */
  onRetry?: () => void;
}

/** A picture. Without a name it's decoration, which screen readers pass over; they would read out its file's name. */
export function Image({ accessibilityLabel = '', onError, onRetry, ...picture }: RetriedImageProps) {
  const [round, loadAnew] = useReducer((before: number) => before + 1, 0);
  const [failed, setFailed] = useState(false);
  useNetworkBack(() => {
    setFailed(false);
    loadAnew();
    onRetry?.();
  }, failed);
  return (
    <ExpoImage
      key={round}
      accessibilityLabel={accessibilityLabel}
      {...picture}
      onError={(event) => {
        setFailed(true);
        onError?.(event);
      }}
    />
  );
}
