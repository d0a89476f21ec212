import { Modal } from 'react-native';

import { AlertHost } from '@/components/AlertHost';
import { ToastHost } from '@/components/toasts';
import { useStore } from '@/store';

import { AppNavigator } from './navigation/AppNavigator';
import { RightCustomDrawer } from './notifications/RightCustomDrawer';
import { AppUpdateModal } from './overlays/AppUpdateModal';
import { Draggable } from './overlays/Draggable';
import { ShowResume } from './overlays/ShowResume';
import { useAppVersion, useIncomingLinks, useRestoredUser, useStoreUpdate, useUserData } from './startUp';
import { useOrderSocket } from './useOrderSocket';

export function App() {
  useIncomingLinks();
  useStoreUpdate();
  const { update, putOff } = useAppVersion();
  useOrderSocket();
  const restoring = useRestoredUser();
  useUserData();

  const signedIn = useStore((state) => state.user.user !== null);
  const resumeMayShow = useStore((state) => state.ui.showResumeSheet);

  return (
    <>
      {update && (
        <Modal>
          <AppUpdateModal onClose={putOff} hardUpdate={update.hardUpdate} />
        </Modal>
      )}
      <RightCustomDrawer>
        <AppNavigator />
      </RightCustomDrawer>
      <Draggable />
      {!restoring && signedIn && resumeMayShow && <ShowResume />}
      <ToastHost />
      <AlertHost />
    </>
  );
}
