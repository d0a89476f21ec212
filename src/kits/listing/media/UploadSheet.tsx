import { useImperativeHandle, useRef, type Ref } from 'react';

import { PhotoPickerSheet } from '@/components/overlays/PhotoPickerSheet';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { isNoMedia, pickFromLibrary, takeWithCamera, type PickedFile } from '@/platform/mediaPicker';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { ONLY_IMAGES, texts, type MediaPart } from './mediaParts';

export interface UploadSheetHandle {
  present: () => void;
}

interface UploadSheetProps {
  ref: Ref<UploadSheetHandle>;
  part: MediaPart;
  onPicked: (files: PickedFile[]) => void;
  /** Videos are recorded on a screen of their own. */
  recordVideo?: () => void;
  /** In place of the usual ones. */
  words?: { title: string; description: string };
}

/** Asks where photos or videos come from. It's gone before the camera or the library opens: no two can lie there. */
export function UploadSheet({ ref, part, onPicked, recordVideo, words }: UploadSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  const source = useRef<() => void>(undefined);
  useImperativeHandle(ref, () => ({ present: () => sheet.current?.present() }));

  const pick = useAction(
    async (from: 'camera' | 'library') => {
      const media = part === 'photos' ? 'images' : 'videos';
      const files =
        from === 'camera'
          ? [await takeWithCamera({ crop: true })]
          : await pickFromLibrary({ media, many: true });
      const picked = files.filter((file) => file !== undefined);
      if (picked.length > 0) onPicked(picked);
    },
    (error, from) => {
      if (part === 'photos' && isNoMedia(error)) return errorToast(ONLY_IMAGES);
      errorToast(`Couldn't ${from === 'camera' ? 'Take' : 'Choose'} ${texts[part].item.toLowerCase()}`);
    },
  );
  const close = (next?: () => void) => {
    source.current = next;
    sheet.current?.dismiss();
  };
  const takePhoto = () => close(() => pick.run('camera'));
  const fromLibrary = () => close(() => pick.run('library'));

  return (
    <PhotoPickerSheet
      ref={sheet}
      {...texts[part].sheet}
      {...words}
      takeButtonText={part === 'photos' ? 'Take Photo' : 'Take Video'}
      snapPoints={['80%']}
      takePhoto={takePhoto}
      pickPhoto={fromLibrary}
      takeVideo={() => close(recordVideo)}
      pickVideoFromGallery={fromLibrary}
      closeSheet={() => close()}
      onClose={() => {
        source.current?.();
        source.current = undefined;
      }}
    />
  );
}
