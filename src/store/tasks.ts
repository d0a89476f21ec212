import {
  createListenerMiddleware,
  TaskAbortError,
  type ListenerEffectAPI,
  type Dispatch,
  type UnknownAction,
} from '@reduxjs/toolkit';

import { ApiError } from '@/api/errors';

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

type Callback = (...args: never[]) => void;

/** Calls back once. What goes wrong there is the caller's own fault and no failure of the work. */
function guarded(cb: Callback | undefined): Callback | undefined {
  let called = false;
  return (
    cb &&
    ((...args) => {
      if (called) return;
      called = true;
      try {
        cb(...args);
      } catch (error) {
        console.warn('A callback has failed:', error);
      }
    })
  );
}

interface Rules {
  newestWins?: boolean;
  /** These make an answer that is still on its way worthless. */
  stoppedBy?: readonly AnyCreator[];
}

function start<Creator extends AnyCreator>(
  creator: Creator,
  steps: TaskSteps<ActionOf<Creator>>,
  { newestWins = false, stoppedBy = [] }: Rules,
) {
  const stops = (candidate: unknown) => [logOut, ...stoppedBy].some((stopper) => stopper.match(candidate));
  taskRunner.startListening({
    predicate: (candidate) => creator.match(candidate) || stops(candidate),
    effect: async (received, listener) => {
      const { dispatch, getState, pause, cancelActiveListeners } = listener as unknown as Listener;
      if (newestWins || stops(received)) cancelActiveListeners();
      if (!creator.match(received)) return;

      const action = { ...received, cb: guarded((received as { cb?: Callback }).cb) } as ActionOf<Creator>;
      const tools: TaskTools = { dispatch, getState, wait: pause };
      try {
        await steps.run(action, tools);
      } catch (error) {
        if (error instanceof TaskAbortError) return;
        // Refused and unanswered requests are in the log already.
        if (!(error instanceof ApiError)) console.warn(`${action.type}:`, error);
        steps.failed?.(action, tools, error);
      }
    },
  });
}

/** Runs for every such action; a newer one cancels the one still running, and so does what `stoppedBy` names. */
export const newest = <Creator extends AnyCreator>(
  creator: Creator,
  steps: TaskSteps<ActionOf<Creator>>,
  stoppedBy?: readonly AnyCreator[],
) => start(creator, steps, { newestWins: true, stoppedBy });

/** Runs for every such action, side by side: for changes of single things, none of which may be lost. */
export const every = <Creator extends AnyCreator>(creator: Creator, steps: TaskSteps<ActionOf<Creator>>) =>
  start(creator, steps, {});
