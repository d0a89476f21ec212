import { useEffect, useEffectEvent } from 'react';

import type { BackAction } from './useBackAction';

const actions: BackAction[] = [];

/** What browsers tell of a step through the history before they take it. */
interface NavigateEvent extends Event {
  navigationType: string;
  userInitiated: boolean;
  destination: { index: number };
}
declare const navigation: (EventTarget & { currentEntry: { index: number } }) | undefined;

/** The user pressed Back, as opposed to the app stepping back by itself. */
let backPressed = false;
let returning = false;

/**
 * The browser has stepped back before anybody can object. When an action deals with it, the navigator must not hear of
 * the step, and neither of the one that undoes it.
 */
function onHistoryStep(event: Event) {
  const dealtWith = backPressed && actions.toReversed().some((action) => action());
  backPressed = false;
  if (!dealtWith && !returning) return;
  event.stopImmediatePropagation();
  returning = dealtWith;
  if (dealtWith) window.history.forward();
}

if (typeof navigation === 'object') {
  navigation.addEventListener('navigate', (event) => {
    const { navigationType, userInitiated, destination } = event as NavigateEvent;
    backPressed =
      navigationType === 'traverse' && userInitiated && destination.index < navigation.currentEntry.index;
  });
  window.addEventListener('popstate', onHistoryStep, { capture: true });
}

export function useBackAction(onBack: BackAction, active = true) {
  const handle = useEffectEvent(onBack);
  useEffect(() => {
    if (!active) return;
    const action = () => handle();
    actions.push(action);
    return () => {
      actions.splice(actions.indexOf(action), 1);
    };
  }, [active]);
}
