import { errorText } from '@/api/errors';
import { sendOnce, type Attempt } from '@/api/lostAnswer';
import type { BankAccount } from '@/api/records';
import { api } from '@/api/request';
import { FieldPair, LabelledField } from '@/components/fields/LabelledField';
import { FormDialog } from '@/components/overlays/FormDialog';
import { useStore } from '@/store';
import { PAN_REGEX, PHONE_NUMBER_REGEX } from '@/utils/patterns';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { rule } from '@/utils/useField';
import { useForm } from '@/utils/useForm';

import { getVirtualAccounts } from '../methods/useVirtualAccounts';

interface AddVirtualBankFormProps {
  open: boolean;
  onClose: () => void;
  /** Keeps the holder's name in capitals. */
  nameInCapitals?: boolean;
}

interface NewAccount {
  bank_codes: string[];
  name: string;
  pan: string;
  mobile: string;
}

/** Accounts whose order was answered: none of them is what an order without an answer has brought. */
const accountedFor = new Set<string>();

/**
 * Gives the new accounts, false if the server makes none. There may be two: browsers send a request again whose connection
 * breaks. An account doesn't tell which order it has come of.
 */
async function create(account: NewAccount, userId: string | undefined) {
  const findNew = async ({ before }: Attempt<string[]>) =>
    (await getVirtualAccounts()).filter(({ id }) => before && !before.includes(id) && !accountedFor.has(id));
  const created = await sendOnce<BankAccount[] | false, string[]>(
    ['payments/account', account],
    async (first) => {
      const { success } = await api.post('payments/account', {
        ...account,
        minimum_balance: '25000',
        kyc_verified: 1,
        kyc_check_decentro: 1,
        userId,
      });
      return Boolean(success) && findNew(first).catch(() => []);
    },
    async (first) => {
      const found = await findNew(first);
      return found.length > 0 && found;
    },
    { before: async () => (await getVirtualAccounts()).map(({ id }) => id) },
  );
  if (created) created.forEach(({ id }) => accountedFor.add(id));
  return created;
}

/** Asks for a virtual bank account in the user's name. What was typed goes away with the dialog. */
export function AddVirtualBankForm({ open, ...form }: AddVirtualBankFormProps) {
  const userId = useStore(({ user }) => user.user?.userId);

  // Stands outside the dialog: one that is opened again must know of a request under way.
  const creation = useAction(
    async (account: NewAccount) => {
      const created = await create(account, userId);
      if (!created) return;
      successToast(
        created.length > 1
          ? `${created.length} virtual accounts were created. If you wanted one, tell the support.`
          : 'Virtual Account Created Successfully',
      );
      form.onClose();
    },
    (error) => errorToast(errorText(error, 'message')),
  );

  return open && <VirtualBankDialog {...form} busy={creation.busy} onAdd={creation.run} />;
}

const inCapitals = (text: string) => text.toUpperCase();
const validPan = rule('Please enter your pan number', PAN_REGEX, 'Please enter a valid pan number');

const rules = {
  bankCode: { typed: rule('Please enter your bank code') },
  name: { typed: rule('Please enter your name') },
  pan: {
    keeps: inCapitals,
    typed: (text: string) => validPan(inCapitals(text)),
  },
  phone: {
    typed: rule('Please enter your phone number', PHONE_NUMBER_REGEX, 'Please enter a valid phone number'),
  },
};

interface DialogProps extends Omit<AddVirtualBankFormProps, 'open'> {
  busy: boolean;
  onAdd: (account: NewAccount) => void;
}

function VirtualBankDialog({ nameInCapitals = false, busy, onAdd, onClose }: DialogProps) {
  const mayCreate = useStore(({ user }) => user.user?.aadhaarVerification);
  const form = useForm({ ...rules, name: { ...rules.name, ...(nameInCapitals && { keeps: inCapitals }) } });
  const { bankCode, name, pan, phone } = form.fields;

  const addVirtualAccount = () => {
    if (!mayCreate) return errorToast('Please verify your aadhaar');
    if (!form.check()) return;
    onAdd({ bank_codes: [bankCode.value], name: name.value, pan: pan.value, mobile: phone.value });
  };

  return (
    <FormDialog
      title="Add Virtual Bank"
      action="Add"
      busy={busy}
      onSubmit={addVirtualAccount}
      onCancel={onClose}
    >
      <LabelledField
        label="Bank Code:"
        field={bankCode}
        placeholder="Ex - UTIB"
        autoCapitalize="characters"
        autoCorrect={false}
      />
      <LabelledField
        label="Full Name:"
        field={name}
        placeholder="Ex - Asha Verma"
        autoCapitalize={nameInCapitals ? 'characters' : undefined}
        maxLength={19}
      />
      <FieldPair>
        <LabelledField
          label="Pan Number:"
          field={pan}
          placeholder="XXXXXXXXXX"
          autoCapitalize="characters"
          autoCorrect={false}
          maxLength={10}
        />
        <LabelledField label="Phone Number:" field={phone} placeholder="XXX" />
      </FieldPair>
    </FormDialog>
  );
}
