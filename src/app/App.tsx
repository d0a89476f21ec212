import { AlertHost } from '@/components/overlays/AlertHost';
import { Overlay } from '@/components/overlays/Overlay';
import { ToastHost } from '@/components/overlays/ToastHost';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { later } from '@/components/states/later';

import { useMissedPayments } from './missedPayments';
import { AppNavigator } from './navigation/AppNavigator';
import { RightCustomDrawer } from './notificationPanel/RightCustomDrawer';
import { AppUpdateModal } from './overlays/AppUpdateModal';
import { OpenedFile } from './overlays/OpenedFile';
import { PaymentPage } from './overlays/PaymentPage';
import { useAppVersion, useIncomingLinks, useStoreUpdate, useUserData } from './startUp';
import { useOrderSocket } from './useOrderSocket';
import { useReturns } from './useReturns';
import { useSession } from './useSession';

/** Not needed before the first screen shows. */
const Draggable = later(() => import('./overlays/Draggable').then((m) => m.Draggable), null);

export function App() {
  useIncomingLinks();
  useStoreUpdate();
  const { update, putOff } = useAppVersion();
  useOrderSocket();
  useMissedPayments();
  useSession();
  useReturns();
  useUserData();

  return (
    <>
      {update && (
        <Overlay aria-label="Update">
          <AppUpdateModal onClose={putOff} hardUpdate={update.hardUpdate} />
        </Overlay>
      )}
      <RightCustomDrawer>
        <AppNavigator />
      </RightCustomDrawer>
      <ErrorBoundary instead={() => null}>
        <Draggable />
      </ErrorBoundary>
      <PaymentPage />
      <OpenedFile />
      <ToastHost />
      <AlertHost />
    </>
  );
}
