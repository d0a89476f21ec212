import { useEffect, useState } from 'react';

import { removeFile } from '@/platform/files';
import { takeWithCamera, type PickedFile } from '@/platform/mediaPicker';
import { permissionErrors } from '@/utils/permissionErrors';
import { useAction } from '@/utils/useAction';

/** The photo for the check. It leaves the device when another takes its place and when its step is left. */
export function useSelfie(failed: (message: string) => void, onTaken?: () => void) {
  const [photo, setPhoto] = useState<PickedFile>();
  useEffect(() => (photo ? () => removeFile(photo.uri) : undefined), [photo]);

  const camera = useAction(
    async () => {
      const taken = await takeWithCamera({ front: true });
      if (!taken) return;
      setPhoto(taken);
      onTaken?.();
    },
    () => failed(permissionErrors.CAMERA_NOT_ENABLED.message),
  );
  return { photo, take: camera.run, discard: () => setPhoto(undefined) };
}
