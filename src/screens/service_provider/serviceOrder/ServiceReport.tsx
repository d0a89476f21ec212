import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { errorText } from '@/api/errors';
import { api } from '@/api/request';
import { mayUpload } from '@/components/media/mayUpload';
import { usePhotoSource, type PhotoSource } from '@/components/media/usePhotoSource';
import { FormDialog } from '@/components/overlays/FormDialog';
import type { PickedFile } from '@/platform/mediaPicker';
import { Colors, Texts } from '@/theme';

import { PhotoTile } from '../PhotoTile';
import { StepRow } from './StepRow';
import { useOrderStep, type StepProps } from './useServiceOrder';

/** The provider adds a picture of the paper that tells what was done. */
export function ServiceReport(props: StepProps) {
  const { run, busy, name, change, upload } = useOrderStep('report', props);
  const [open, setOpen] = useState(false);
  const [report, setReport] = useState<PickedFile>();
  const { sheet } = usePhotoSource(setReport);

  const openPicker = async (source: PhotoSource) => {
    if (await mayUpload()) (source === 'take' ? sheet.takePhoto : sheet.pickPhoto)();
  };
  const onReportComplete = (document: PickedFile) =>
    run({
      work: async () => {
        const reportDoc = await upload([`report.${document.name}`], document);
        const { carId } = props.record.carOrder ?? {};
        await api.post('service/order/report', { carId, ...name, reportDoc });
        await change({ reportDocUrl: reportDoc });
      },
      done: 'Report Added Successfully',
      failed: (error) => errorText(error, 'Error'),
    });

  return (
    <>
      <StepRow title="Add Service Report" onPress={() => setOpen(true)} />
      {open && (
        <FormDialog
          title="Add Report Doc"
          action="Save"
          busy={busy}
          staysWhileBusy
          disabled={!report}
          onSubmit={() => report && onReportComplete(report)}
          onCancel={() => setOpen(false)}
        >
          <View style={styles.tiles}>
            <PhotoTile title="Choose Photo" onPress={() => void openPicker('choose')} />
            <PhotoTile title="Take Photo" onPress={() => void openPicker('take')} />
          </View>
          <Text aria-live="polite" style={styles.text}>
            {report ? 'Document Added' : 'No Document'}
          </Text>
        </FormDialog>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 12 },
  text: { ...Texts.text, textAlign: 'center', color: Colors.lightText },
});
