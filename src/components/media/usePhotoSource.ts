import { useRef } from 'react';

import { pickFromLibrary, takeWithCamera, type PickedFile } from '@/platform/mediaPicker';
import { capitalize } from '@/utils/format';
import { useAction } from '@/utils/useAction';

import type { SheetHandle } from '../overlays/Sheet';
import { errorToast } from '../overlays/toasts';

export type PhotoSource = 'take' | 'choose';

/** The work behind `PhotoPickerSheet` for a single photo. The sheet closes once there is one. */
export function usePhotoSource(onPicked: (photo: PickedFile, source: PhotoSource) => void) {
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.dismiss();

  const pick = useAction(
    async (source: PhotoSource) => {
      const crop = true;
      const photo = source === 'take' ? await takeWithCamera({ crop }) : (await pickFromLibrary({ crop }))[0];
      if (!photo) return;
      close();
      onPicked(photo, source);
    },
    (_, source) => errorToast(`Couldn't ${capitalize(source)} picture`),
  );

  return {
    open: () => sheet.current?.present(),
    sheet: {
      ref: sheet,
      takePhoto: () => pick.run('take'),
      pickPhoto: () => pick.run('choose'),
      closeSheet: close,
    },
  };
}
