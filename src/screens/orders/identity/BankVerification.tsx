import Ionicons from '@expo/vector-icons/Ionicons';
import { Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { InfoText } from '@/components/page/InfoText';
import { Loaded } from '@/components/states/Loaded';
import { AddVirtualBankForm } from '@/kits/payments/forms/AddVirtualBankForm';
import { AddButton } from '@/kits/payments/methods/MethodBox';
import { MethodRow } from '@/kits/payments/methods/MethodRow';
import { useVirtualAccounts } from '@/kits/payments/methods/useVirtualAccounts';
import { Colors } from '@/theme';

import type { HandoverPanelProps } from '../handover/useHandover';
import { HelpRow } from './HelpRow';
import { styles } from './order.styles';
import { RenderBuyerVerification } from './RenderBuyerVerification';

interface AccountChoiceProps extends Pick<HandoverPanelProps, 'nextStep'> {
  /** The id of the bank account that gets the buyer's money. */
  currentAccount: string | null;
  setcurrentAccount: (id: string | null) => void;
}
type BankVerificationProps = AccountChoiceProps & Pick<HandoverPanelProps, 'isSeller' | 'seePaymentStatus'>;

/** An order's second step: the seller says where the money goes. */
export function BankVerification({ isSeller, seePaymentStatus, ...choice }: BankVerificationProps) {
  return (
    <View style={styles.panel}>
      {isSeller ? (
        <AccountChoice {...choice} />
      ) : (
        <RenderBuyerVerification seePaymentStatus={seePaymentStatus} />
      )}
      <HelpRow question="How’s my bank connected?">
        <InfoText about="bank" />
      </HelpRow>
    </View>
  );
}

function AccountChoice({ currentAccount, setcurrentAccount, nextStep }: AccountChoiceProps) {
  const { accounts, adding, setAdding } = useVirtualAccounts();
  const chosen = accounts.data?.some(({ id }) => id === currentAccount);
  return (
    <>
      <View style={styles.header}>
        <Ionicons name="business" size={22} color={Colors.primary_Color} />
        <Text role="heading" style={styles.bankTitle}>
          Bank Account
        </Text>
        <AddButton text="Add Bank" type="secondary" onPress={() => setAdding(true)} />
      </View>
      <Loaded query={accounts} loading={null}>
        {(list) =>
          list.map(({ id, name = '' }) => (
            <MethodRow
              key={id}
              icon="business"
              name={name}
              ticked={id === currentAccount}
              onTick={() => setcurrentAccount(id === currentAccount ? null : id)}
            />
          ))
        }
      </Loaded>
      <UIButton
        text="Receive Payment"
        type="secondary"
        disabled={!chosen}
        size="large"
        containerStyle={styles.wideButton}
        onPress={nextStep}
      />
      <AddVirtualBankForm open={adding} onClose={() => setAdding(false)} />
    </>
  );
}
