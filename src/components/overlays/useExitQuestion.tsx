import { CommonActions, useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useRef } from 'react';

import { useUnloadQuestion } from '@/platform/unloadQuestion';

import { ConfirmSheet } from './ConfirmSheet';
import type { SheetHandle } from './Sheet';

export interface ExitQuestion {
  question: string;
  /** What the button says that stays on the page. */
  no: string;
  /** Nothing is lost by leaving. */
  harmless?: boolean;
}

/**
 * While something on the page is `unsaved`, whatever leads off it asks first; without a question nobody is held back.
 * `sheet` belongs onto the page.
 */
export function useExitQuestion(unsaved: boolean, question?: ExitQuestion) {
  const navigation = useNavigation();
  const { key } = useRoute();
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
  const asks = unsaved && question !== undefined;
  useUnloadQuestion(asks);
  usePreventRemove(asks, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    if (agreed.current) return leave();
    const stack = navigation.getState()!;
    const index = stack.routes.findIndex((route) => route.key === key);
    const covered = index < stack.index;
    // Nobody would see the question beneath another page.
    if (covered)
      navigation.dispatch(CommonActions.reset({ ...stack, index, routes: stack.routes.slice(0, index + 1) }));
    // Whoever is done with what lay over this page hasn't asked to leave it.
    if (!covered || action.type !== 'POP_TO_TOP') askBefore(leave);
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
