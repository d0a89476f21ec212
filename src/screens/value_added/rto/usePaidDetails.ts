import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { navigate } from '@/shell/navigation';
import { useStore, useStoreDispatch } from '@/store';
import { clearRcDetailsAction } from '@/store/payments';

/** Opens what was paid for. The news may come while another screen is on view: it waits for a lookup screen. */
export function usePaidDetails() {
  const dispatch = useStoreDispatch();
  const onView = useIsFocused();
  const details = useStore((state) => state.payments.rcDetails);
  useEffect(() => {
    if (!details || !onView) return;
    const timer = setTimeout(() => {
      dispatch(clearRcDetailsAction());
      navigate('RTODetails', details.kycResult ?? {});
    }, 1000);
    return () => clearTimeout(timer);
  }, [details, onView, dispatch]);
}
