// eslint-disable-next-line no-restricted-imports -- the one place
import { Image as ExpoImage, type ImageProps } from 'expo-image';
import { useReducer, useState } from 'react';

import { useNetworkBack } from '@/platform/useNetworkBack';

import { CapturedImage } from './CapturedImage';

interface RetriedImageProps extends ImageProps {
  /** It stands in a map's marker, or in a part of the screen that is captured as a picture. */
  captured?: boolean;
  /** It had failed and is being loaded anew, now that the network is back. */
  onRetry?: () => void;
}

/** A picture. Without a name it's decoration, which screen readers pass over; they would read out its file's name. */
export function Image({
  accessibilityLabel = '',
  onError,
  onRetry,
  captured,
  ...picture
}: RetriedImageProps) {
  const [round, loadAnew] = useReducer((before: number) => before + 1, 0);
  const [failed, setFailed] = useState(false);
  useNetworkBack(() => {
    setFailed(false);
    loadAnew();
    onRetry?.();
  }, failed);
  const ShownImage = captured ? CapturedImage : ExpoImage;
  return (
    <ShownImage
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
