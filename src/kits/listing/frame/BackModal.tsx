import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useImperativeHandle, useRef, type Ref } from 'react';

import { ConfirmSheet } from '@/components/overlays/ConfirmSheet';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { useBackAction } from '@/platform/useBackAction';

export interface BackModalHandle {
  present: () => void;
}

/** Asks before the system's Back or an "Exit" leaves a listing. */
export function BackModal({ ref }: { ref?: Ref<BackModalHandle> }) {
  const sheet = useRef<SheetHandle>(null);
  const navigation = useNavigation();
  const present = () => sheet.current?.present();
  useImperativeHandle(ref, () => ({ present }));
  useBackAction(() => {
    present();
    return true;
  }, useIsFocused());

  return (
    <ConfirmSheet
      ref={sheet}
      question="Are you sure do you want to exit the listing of this vehicle?"
      yes="Exit"
      no="Back to listing"
      onYes={() => navigation.canGoBack() && navigation.goBack()}
      onNo={() => sheet.current?.dismiss()}
    />
  );
}
