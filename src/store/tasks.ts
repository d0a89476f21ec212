import {
  createListenerMiddleware,
  TaskAbortError,
  type ListenerEffectAPI,
  type Dispatch,
  type UnknownAction,
} from '@reduxjs/toolkit';

import { logOut, type ActionOf, type AnyCreator } from './action';
import type { StoreState } from './index';

type Listener = ListenerEffectAPI<StoreState, Dispatch<UnknownAction>>;

export interface TaskTools {
  dispatch: (action: UnknownAction) => void;
  getState: () => StoreState;
  /** Every wait of a task goes through this: a cancelled task ends here and does nothing more. */
  wait: <T>(work: Promise<T>) => Promise<T>;
}

interface TaskSteps<Action> {
  run: (action: Action, tools: TaskTools) => Promise<void> | void;
  /** Takes every failure but a cancellation. */
  failed?: (action: Action, tools: TaskTools, error: unknown) => void;
}

export const taskRunner = createListenerMiddleware<StoreState>();

function start<Creator extends AnyCreator>(
  creator: Creator,
  steps: TaskSteps<ActionOf<Creator>>,
  newestWins: boolean,
) {
  taskRunner.startListening({
    predicate: (candidate) => creator.match(candidate) || logOut.match(candidate),
    effect: async (received, listener) => {
      const { dispatch, getState, pause, cancelActiveListeners } = listener as unknown as Listener;
      if (newestWins || logOut.match(received)) cancelActiveListeners();
      if (!creator.match(received)) return;

      const action = received as ActionOf<Creator>;
      const tools: TaskTools = { dispatch, getState, wait: pause };
      try {
        await steps.run(action, tools);
      } catch (error) {
        if (error instanceof TaskAbortError) return;
        steps.failed?.(action, tools, error);
      }
    },
  });
}

/** Runs for every such action; a newer one cancels the one still running. */
export const newest = <Creator extends AnyCreator>(creator: Creator, steps: TaskSteps<ActionOf<Creator>>) =>
  start(creator, steps, true);

/** Runs for every such action, side by side: for changes of single things, none of which may be lost. */
export const every = <Creator extends AnyCreator>(creator: Creator, steps: TaskSteps<ActionOf<Creator>>) =>
  start(creator, steps, false);
