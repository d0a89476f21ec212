import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { api } from '@/api/request';
import { errorToast, successToast } from '@/components/overlays/toasts';
import { systemAlert } from '@/platform/systemAlert';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { useAction } from '@/utils/useAction';

import { logout } from '../logout';

/** Gives the account up for good, after a question. */
export function useAccountRemoval() {
  const removal = useAction(
    async () => {
      await api.delete('user');
      logEvent('delete_user', ScreenNames.PROFILE_SCREEN);
      await logout();
      successToast('Account Deleted Successfully');
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  const ask = async () => {
    const question = 'Your account and all your listings will be deleted. This can’t be undone.';
    const answer = await systemAlert('Delete your account?', question, ['Cancel', 'Delete']);
    if (answer === 'Delete') removal.run();
  };
  return { ask: () => void ask(), busy: removal.busy };
}
