import { lazy, Suspense, type RefObject } from 'react';
import { useWindowDimensions } from 'react-native';

import { LoadingMark } from '@/components/states/LoadingMark';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';

import type { BadgeTopic } from './badges';

const BadgeInfo = lazy(async () => ({ default: (await import('./BadgeInfo')).BadgeInfo }));

interface BadgeInfoSheetProps {
  ref: RefObject<SheetHandle | null>;
  selectedBadge: BadgeTopic | '';
  /** Lists give "browse", for a lower sheet. */
  type?: 'browse';
}

/** Explains a badge or a kind of seller. Its texts and pictures load when it first opens. */
export function BadgeInfoSheet({ ref, selectedBadge, type }: BadgeInfoSheetProps) {
  const { height } = useWindowDimensions();
  return (
    <Sheet ref={ref} aria-label="About this mark" snapPoints={[1, type === 'browse' ? height / 1.2 : height]}>
      <Suspense fallback={<LoadingMark />}>
        <BadgeInfo topic={selectedBadge} onClose={() => ref.current?.dismiss()} />
      </Suspense>
    </Sheet>
  );
}
