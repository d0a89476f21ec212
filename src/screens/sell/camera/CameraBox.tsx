import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { uploadsOnce } from '@/api/uploads';
import { Overlay } from '@/components/overlays/Overlay';
import { removeFile } from '@/platform/files';
import type { Recording } from '@/platform/heavy/LiveCamera';
import type { ScreenProps } from '@/shell/routeParams';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useStillHere } from '@/utils/useStillHere';

import { styles } from './CameraBox.styles';
import { Preview } from './Preview';
import { Recorder } from './Recorder';
import { videoKey } from './videoKey';

/** Records a short silent video, and adds it to a listing once the seller is content with it. */
export function CameraBox({ route, navigation }: ScreenProps<'Camera'>) {
  const { kind, id, vin = '', add } = route.params;
  const [recording, setRecording] = useState<Recording>();
  const isHere = useStillHere();
  useEffect(() => (recording ? () => removeFile(recording.uri) : undefined), [recording]);

  const [uploadOnce] = useState(uploadsOnce);

  const upload = useAction(
    async (accepted: Recording) => {
      const { uri, type } = accepted;
      const key = videoKey(kind, kind === 'car' ? vin : id);
      await add(await uploadOnce({ key, type, uri }));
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
      {/* Back would lose the recording. */}
      <Overlay aria-label="Please wait" visible={upload.busy} />
    </View>
  );
}
