import type { RefObject } from 'react';
import { useWindowDimensions } from 'react-native';

import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { later } from '@/components/states/later';

import type { BadgeTopic } from './badges';

const BadgeInfo = later(() => import('./BadgeInfo').then((m) => m.BadgeInfo));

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
      <ErrorBoundary>
        <BadgeInfo topic={selectedBadge} onClose={() => ref.current?.dismiss()} />
      </ErrorBoundary>
    </Sheet>
  );
}
