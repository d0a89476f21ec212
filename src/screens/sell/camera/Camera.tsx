import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { updateListing } from '@/api/updateListing';
import { uploadFile } from '@/api/uploads';
import { errorToast, successToast } from '@/components/overlays/toasts';
import { removeFile } from '@/platform/files';
import type { Recording } from '@/platform/heavy/LiveCamera';
import type { ScreenProps } from '@/shell/routeParams';
import { useStillHere } from '@/utils/useStillHere';
import { useAction } from '@/utils/useAction';

import { styles } from './Camera.styles';
import { Preview } from './Preview';
import { Recorder } from './Recorder';
import { videoKey } from './videoKey';

/** Records a short silent video, and adds it to a listing once the seller is content with it. */
export function CameraBox({ route, navigation }: ScreenProps<'Camera'>) {
  const { kind, id, vin = '', videos, onUploaded } = route.params;
  const [recording, setRecording] = useState<Recording>();
  const isHere = useStillHere();
  useEffect(() => (recording ? () => removeFile(recording.uri) : undefined), [recording]);

  const upload = useAction(
    async ({ uri, type }: Recording) => {
      const url = await uploadFile({ key: videoKey(kind, kind === 'car' ? vin : id), type, uri });
      // The list of videos may have changed since, and would lose what is new in it.
      if (!isHere()) throw new Error('The user has left');
      const withNew = [...videos, { url, validated: false }];
      await updateListing(kind, id, 'videos', { videos: withNew });
      onUploaded(withNew);
      successToast('Video Uploaded');
      if (isHere()) navigation.goBack();
    },
    () => errorToast("Couldn't upload video"),
  );

  return (
    <View style={styles.page}>
      {recording ? (
        <Preview
          uri={recording.uri}
          busy={upload.busy}
          onAccept={() => upload.run(recording)}
          onDiscard={() => setRecording(undefined)}
        />
      ) : (
        <Recorder onRecorded={setRecording} />
      )}
    </View>
  );
}
