import { errorText } from '@/api/errors';
import { sendAndLook } from '@/api/lostAnswer';
import { api, endsSignIn } from '@/api/request';
import { systemAlert } from '@/platform/systemAlert';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { readAccount } from '@/store/user';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { logout } from '../logout';

/** Nobody has a record once the account is deleted. The sign-out that follows comes before that of a refused sign-in. */
const hasNoRecord = () => readAccount().then(() => false, endsSignIn);

/** Gives the account up for good, after a question. */
export function useAccountRemoval() {
  const removal = useAction(
    async () => {
      await sendAndLook(() => api.delete('user'), hasNoRecord);
      logEvent('delete_user', ScreenNames.PROFILE_SCREEN);
      await logout();
      successToast('Account Deleted Successfully');
    },
    (error) => errorToast(errorText(error, 'Error')),
  );
  const ask = async () => {
    const question = 'Your account and all your listings will be deleted. This can’t be undone.';
    const answer = await systemAlert('Delete your account?', question, ['Cancel', 'Delete']);
    if (answer === 'Delete') removal.run();
  };
  return { ask: () => void ask(), busy: removal.busy };
}
