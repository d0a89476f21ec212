import { Field } from '@/components/fields/Field';
import { FormDialog } from '@/components/overlays/FormDialog';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { rule, useField } from '@/utils/useField';

interface NoteDialogProps {
  open: boolean;
  onClose: () => void;
  add: (note: string) => Promise<void>;
}

/** Keeps what was typed until it is saved. */
export function NoteDialog({ open, onClose, add }: NoteDialogProps) {
  const text = useField({ typed: rule('Text is required') });
  const save = useAction(
    async () => {
      await add(text.value);
      successToast('Added Notes to lead');
      text.reset();
      onClose();
    },
    () => errorToast("Couldn't add note"),
  );
  if (!open) return null;
  return (
    <FormDialog
      title="Lead Details"
      action="Save"
      cancel="Close"
      busy={save.busy}
      staysWhileBusy
      closable
      onSubmit={() => text.check() && save.run()}
      onCancel={onClose}
    >
      <Field field={text} placeholder="Type Here..." multiline height={110} />
    </FormDialog>
  );
}
