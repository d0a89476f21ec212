import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';

import { ConfirmSheet } from './ConfirmSheet';
import type { SheetHandle } from './Sheet';

/** With what the other answer says. */
export interface ExitQuestion {
  question: string;
  no: string;
  harmless?: boolean;
}

/** While something on the page is `unsaved`, whatever leads off it asks first. `sheet` belongs onto the page. */
export function useExitQuestion(unsaved: boolean, question?: ExitQuestion) {
  const navigation = useNavigation();
  const sheet = useRef<SheetHandle>(null);
  const asked = useRef<() => void>(undefined);
  const agreed = useRef(false);
  const askBefore = (leave: () => void) => {
    asked.current = leave;
    sheet.current?.present();
  };
  const onYes = () => {
    agreed.current = true;
    asked.current?.();
    agreed.current = false;
  };
  usePreventRemove(unsaved, ({ data }) => {
    const leave = () => navigation.dispatch(data.action);
    if (agreed.current) leave();
    else askBefore(leave);
  });
  return {
    askBefore,
    sheet: question && (
      <ConfirmSheet
        ref={sheet}
        {...question}
        yes="Exit"
        onYes={onYes}
        onNo={() => sheet.current?.dismiss()}
      />
    ),
  };
}
