import { StyleSheet, Text, View } from 'react-native';

import type { LoanRequest } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { InfoCard } from '@/components/overlays/InfoCard';
import { downloadAttachment } from '@/kits/documents/downloadAttachment';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { Colors, Texts } from '@/theme';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

interface DocumentsWindowProps {
  request: LoanRequest;
  onClose: () => void;
}

/** The papers that came with a request. */
export const DocumentsWindow = ({ request, onClose }: DocumentsWindowProps) => (
  <InfoCard title="Docs" isShown setIsShown={onClose}>
    <Paper title="Aadhar Card" name="aadhaar" address={request.aadharCard} />
    <Paper title="Pan Card" name="pan" address={request.panCard} />
  </InfoCard>
);

interface PaperProps {
  title: string;
  name: string;
  address?: string;
}

function Paper({ title, name, address = '' }: PaperProps) {
  const download = useAction(
    async () => {
      await downloadAttachment(address);
      void logEvent('download_loan_docs_mobile_click', ScreenNames.MY_VEHICLES_LOANS, { type: name });
    },
    () => errorToast('File download failed'),
  );
  return (
    <View style={styles.paper}>
      <Text style={styles.title}>{title}</Text>
      <UIButton
        text="Download"
        aria-label={`Download ${title}`}
        size="small"
        kind="success"
        loading={download.busy}
        containerStyle={styles.button}
        onPress={() => download.run()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  paper: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  title: { ...Texts.row, flex: 1, color: Colors.darkText },
  button: { width: 110 },
});
