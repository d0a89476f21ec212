import type { ComponentProps, RefObject } from 'react';

import type { SheetHandle } from '@/components/overlays/Sheet';

import { CheckoutButtons } from './CheckoutButtons';

/** The sheet that asks before the checkout is left. Its steps open it. */
export interface ExitSheet {
  bottomSheetRef: RefObject<SheetHandle | null>;
  bottomsheetOpen: boolean;
  setbottomsheetOpen: (open: boolean) => void;
}

interface StepBarProps extends Omit<ComponentProps<typeof CheckoutButtons>, 'onExit' | 'inline'> {
  exitSheet: ExitSheet;
}

/** The buttons at the foot of a checkout's step. */
export function StepBar({ exitSheet, ...buttons }: StepBarProps) {
  const { bottomSheetRef, bottomsheetOpen, setbottomsheetOpen } = exitSheet;
  if (bottomsheetOpen) return null;
  const exit = () => {
    setbottomsheetOpen(true);
    bottomSheetRef.current?.present();
  };
  return <CheckoutButtons {...buttons} onExit={exit} />;
}
