import { sendOnce } from '@/api/lostAnswer';
import { isSignedIn } from '@/store/session';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

interface Steps {
  orderId: string;
  /** Who takes them: nobody else hears of a failure. */
  email: string;
  /** Asks the server whether this side has come further, and then shows it. */
  hasMovedOn: () => Promise<boolean>;
  onDone?: () => void;
}

interface Step {
  /** What was chosen, where another choice may follow one whose answer got lost. */
  choice?: unknown;
  work: () => Promise<void>;
  /** What the user is told of a success. */
  done: string;
  /** What the user is told if it fails. */
  failed: string | ((error: unknown) => string);
}

/** Sends the steps of an order, one at a time. An answer can get lost when the server has done its part. */
export function useSteps({ orderId, email, hasMovedOn, onDone }: Steps) {
  return useAction(
    async ({ work, done, choice }: Step) => {
      await sendOnce<unknown>([orderId, done, choice], work, hasMovedOn);
      onDone?.();
      successToast(done);
    },
    (error, { failed }) => {
      if (!isSignedIn(email)) return;
      errorToast(typeof failed === 'string' ? failed : failed(error));
      // The step may have been taken on another device.
      hasMovedOn().catch(console.warn);
    },
  );
}
