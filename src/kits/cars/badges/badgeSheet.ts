import { useRef, useState, type RefObject } from 'react';

import type { SheetHandle } from '@/components/overlays/Sheet';

import type { BadgeTopic } from './badges';

/** What chips need to open their screen's badge sheet. Without it a press on them does nothing. */
export interface BadgeSheetProps {
  setSelectedBadge?: (topic: BadgeTopic) => void;
  carBottomSheetRef?: RefObject<SheetHandle | null>;
}

/** Without a topic the sheet stays on the one it showed last. */
export function explainBadge({ setSelectedBadge, carBottomSheetRef }: BadgeSheetProps, topic?: BadgeTopic) {
  if (!setSelectedBadge || !carBottomSheetRef) return;
  if (topic) setSelectedBadge(topic);
  carBottomSheetRef.current?.present();
}

/** For a screen that holds a badge sheet: `sheet` goes to the `BadgeInfoSheet`, `chips` to whatever shows badges. */
export function useBadgeInfo() {
  const [selectedBadge, setSelectedBadge] = useState<BadgeTopic | ''>('');
  const carBottomSheetRef = useRef<SheetHandle>(null);
  return {
    sheet: { ref: carBottomSheetRef, selectedBadge },
    chips: { setSelectedBadge, carBottomSheetRef },
  };
}
