import { useRef } from 'react';

import { pickFromLibrary, takeWithCamera, type PickedFile } from '@/platform/mediaPicker';
import { capitalize } from '@/utils/format';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import type { SheetHandle } from '../overlays/Sheet';

export type PhotoSource = 'take' | 'choose';

interface Options {
  /** Off, a photo from the library stays whole. */
  cropsChosen?: boolean;
}

/** The work behind `PhotoPickerSheet` for a single photo. The sheet closes once there is one. */
export function usePhotoSource(
  onPicked: (photo: PickedFile, source: PhotoSource) => void,
  { cropsChosen = true }: Options = {},
) {
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.dismiss();

  const pick = useAction(
    async (source: PhotoSource) => {
      const photo =
        source === 'take'
          ? await takeWithCamera({ crop: true })
          : (await pickFromLibrary({ crop: cropsChosen }))[0];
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
