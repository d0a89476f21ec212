import Ionicons from '@expo/vector-icons/Ionicons';
import { Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { Loaded } from '@/components/states/Loaded';
import { AddVirtualBankForm } from '@/screens/payments/forms/AddVirtualBankForm';
import { InfoText } from '@/components/page/InfoText';
import { AddButton } from '@/screens/payments/methods/MethodBox';
import { MethodRow } from '@/screens/payments/methods/MethodRow';
import { useVirtualAccounts } from '@/screens/payments/methods/useVirtualAccounts';
import { Colors } from '@/theme';

import { HelpRow } from './HelpRow';
import { styles } from './order.styles';
import { RenderBuyerVerification, type BuyerPanelProps } from './RenderBuyerVerification';

interface BankVerificationProps extends BuyerPanelProps {
  isSeller: boolean;
  /** The id of the account that gets the buyer's money. */
  currentAccount?: string | null;
  setcurrentAccount: (id: string | null) => void;
  nextStep: () => void;
}

/** An order's second step: the seller says where the money goes. */
export function BankVerification({ isSeller, ScrollViewRef, ...choice }: BankVerificationProps) {
  return (
    <>
      {isSeller ? <AccountChoice {...choice} /> : <RenderBuyerVerification ScrollViewRef={ScrollViewRef} />}
      <HelpRow question="How’s my bank connected?">
        <InfoText about="bank" />
      </HelpRow>
    </>
  );
}

type AccountChoiceProps = Pick<BankVerificationProps, 'currentAccount' | 'setcurrentAccount' | 'nextStep'>;

function AccountChoice({ currentAccount, setcurrentAccount, nextStep }: AccountChoiceProps) {
  const { accounts, adding, setAdding } = useVirtualAccounts();
  const chosen = accounts.data?.some(({ id }) => id === currentAccount);
  return (
    <View style={styles.panel}>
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
    </View>
  );
}
