import { LabelledField } from '@/components/fields/LabelledField';
import { FormDialog } from '@/components/overlays/FormDialog';
import { IdentityDocuments } from '@/kits/documents/IdentityDocuments';
import { logEvent, ScreenNames } from '@/shell/analytics';

import type { Application } from './useApplication';

interface InsuranceModalProps {
  application: Application;
  onClose: () => void;
}

export function InsuranceModal({ application, onClose }: InsuranceModalProps) {
  const { documents, plate, failure, busy, isComplete, send, dropCards, forgetFailure } = application;
  const close = () => {
    dropCards();
    onClose();
  };
  const cancel = () => {
    forgetFailure();
    close();
  };
  return (
    <FormDialog
      title="Apply For Insurance"
      action="Next"
      busy={busy}
      disabled={!isComplete}
      closable
      failure={failure}
      staysWhileBusy
      onSubmit={send}
      onCancel={cancel}
      onClose={close}
    >
      <IdentityDocuments
        documents={documents}
        onPicked={(type) => logEvent('update_profile_image', ScreenNames.PROFILE_SCREEN, { type })}
      />
      <LabelledField
        label="Number Plate"
        placeholder="Enter Numer Plate"
        autoCapitalize="characters"
        autoCorrect={false}
        field={plate}
      />
    </FormDialog>
  );
}
