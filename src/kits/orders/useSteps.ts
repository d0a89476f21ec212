import { isRefusal } from '@/api/lostAnswer';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

interface Step {
  work: () => Promise<void>;
  /** What the user is told of a success. */
  done: string;
  /** What the user is told if it fails. */
  failed: string | ((error: unknown) => string);
}

/**
 * Sends the steps of an order, one at a time. After each failure `hasMovedOn` asks the server whether this side has come
 * further, and shows it: the answer may have got lost, or the step been taken on another device.
 */
export const useSteps = (hasMovedOn: () => Promise<boolean>, onDone?: () => void) =>
  useAction(
    async ({ work, done }: Step) => {
      try {
        await work();
      } catch (error) {
        const isTaken = await hasMovedOn().catch(console.warn);
        if (isRefusal(error) || !isTaken) throw error;
      }
      onDone?.();
      successToast(done);
    },
    (error, { failed }) => errorToast(typeof failed === 'string' ? failed : failed(error)),
  );
