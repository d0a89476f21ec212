import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { navigate } from '@/shell/navigation';
import { useStore, useStoreDispatch } from '@/store';
import { clearTestDriveData } from '@/store/ui';

/**
 * Opens a home drive once it is paid for. The news may come while another screen is on view: the next wizard to be seen
 * acts on it, whichever car that one is for.
 */
export function usePaidDrive(onPaid: () => void) {
  const dispatch = useStoreDispatch();
  const onView = useIsFocused();
  const news = useStore((state) => state.ui.closeTestDrivePopup);
  const driveId = onView && news?.status === 'success' ? news.id : undefined;

  const open = useEffectEvent((paid: string) => {
    dispatch(clearTestDriveData());
    onPaid();
    navigate('TestDriveDetails', { driveId: paid });
  });
  useEffect(() => {
    if (driveId) open(driveId);
  }, [driveId]);
}
