import { sendAndLook } from '@/api/lostAnswer';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

interface Step {
  work: () => Promise<void>;
  /** What the user is told of a success. */
  done: string;
  /** What the user is told if it fails. */
  failed: string | ((error: unknown) => string);
}

/** Sends the steps of an order, one at a time. `hasMovedOn` reads whether this side has come further, and shows it. */
export const useSteps = (hasMovedOn: () => Promise<boolean>, onDone?: () => void) =>
  useAction(
    async ({ work, done }: Step) => {
      await sendAndLook(work, hasMovedOn);
      onDone?.();
      successToast(done);
    },
    (error, { failed }) => errorToast(typeof failed === 'string' ? failed : failed(error)),
  );
