import { getNetworkState } from '@/platform/network';
import { systemAlert } from '@/platform/systemAlert';
import { errorToast } from '@/utils/toasts';

/** To be asked before a picture is chosen that will be uploaded: on mobile data it costs the user something. */
export async function mayUpload() {
  const { connected, onWifi } = await getNetworkState();
  if (!connected) {
    errorToast('No Internet Connection');
    return false;
  }
  if (onWifi) return true;
  const buttons = ['Cancel', 'Upload Anyway'];
  return (
    (await systemAlert('Wifi Not Available', 'We suggest you to upload from wifi', buttons)) === buttons[1]
  );
}
