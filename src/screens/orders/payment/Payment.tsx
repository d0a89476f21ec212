import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Text, View } from 'react-native';

import type { UserAccount } from '@/api/records';
import { FormScroll } from '@/components/fields/FormScroll';
import { ModalBox } from '@/components/overlays/ModalBox';
import { InfoText } from '@/components/page/InfoText';
import { StepBar, type StepExit } from '@/components/page/StepBar';
import { Loaded } from '@/components/states/Loaded';
import { AddVirtualBankForm } from '@/kits/payments/forms/AddVirtualBankForm';
import { AddButton, MethodBox } from '@/kits/payments/methods/MethodBox';
import { MethodRow } from '@/kits/payments/methods/MethodRow';
import { useVirtualAccounts } from '@/kits/payments/methods/useVirtualAccounts';
import { Colors } from '@/theme';

import { CardBox } from './CardBox';
import { CustomerTag } from './CustomerTag';
import { styles } from './Payment.styles';
import { PriceSummary } from './PriceSummary';
import { useMethodChoice } from './useMethodChoice';
import type { ChangePayment, PaymentRecord } from './usePaymentValues';

interface PaymentProps {
  user: UserAccount | null;
  checkout: PaymentRecord;
  change: ChangePayment;
  setcurrentAccount: (id: string | null) => void;
  year?: string | number;
  make?: string;
  model?: string;
  /** The purchase is under way. */
  loading: boolean;
  handleSubmit: () => void;
  exit: StepExit;
}

/**
 * The last step of a checkout: the whole total is paid from one bank account or by one card. What is entered
 * belongs to the checkout around it, which also makes the purchase.
 */
export function Payment(props: PaymentProps) {
  const { user, checkout, change } = props;
  const { currentAccount, remainingBalance } = checkout;
  const { accounts, adding, setAdding } = useVirtualAccounts();
  const choice = useMethodChoice(checkout, change, props.setcurrentAccount);
  const [info, setInfo] = useState<'bank' | 'card'>();

  return (
    <View style={styles.page}>
      <FormScroll contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <Text role="heading" style={styles.heading}>
            Payment Methods
          </Text>
          <Text style={styles.text}>
            Select one method or split the amount between the two methods by selecting both of them.
          </Text>
          <CustomerTag user={user} />
          <View style={styles.methods}>
            <View style={styles.boxes}>
              <MethodBox
                icon="business"
                title="Bank Account"
                onInfo={() => setInfo(info ?? 'bank')}
                button={
                  <AddButton text="Add Bank" disabled={!user?.userVerified} onPress={() => setAdding(true)} />
                }
              >
                <Loaded query={accounts} loading={null}>
                  {(list) =>
                    list.map((account) => (
                      <MethodRow
                        key={account.id}
                        icon="business"
                        name={account.name ?? ''}
                        ticked={account.id === currentAccount}
                        onTick={() => choice.handleBankCheckboxChange(account)}
                      />
                    ))
                  }
                </Loaded>
              </MethodBox>
              <CardBox
                checkout={checkout}
                change={change}
                ticked={choice.cardTicked}
                onTick={choice.handleCardCheckboxChange}
                onEdit={choice.setCardAside}
                onInfo={() => setInfo('card')}
              />
            </View>
            {currentAccount !== null && choice.cardTicked && (
              <Ionicons name="link" size={24} color={Colors.primary_Color} />
            )}
          </View>
        </View>
        <View style={styles.card}>
          <Text role="heading" style={styles.heading}>
            Price Summary
          </Text>
          <PriceSummary
            checkout={checkout}
            car={[props.year, props.make, props.model].join(' ')}
            accountName={accounts.data?.find(({ id }) => id === currentAccount)?.name}
          />
          {remainingBalance !== 0 && (checkout.bankMoneyApplied || checkout.cardMoneyApplied) && (
            <Text style={styles.text} aria-live="polite">
              To go on, let one method pay the whole amount.
            </Text>
          )}
        </View>
      </FormScroll>
      <StepBar
        action="Confirm & Pay"
        ready={remainingBalance === 0}
        disabled={remainingBalance !== 0}
        loading={props.loading}
        onAction={props.handleSubmit}
        unsaved={checkout.cardNumber !== '' && !props.loading}
        exit={props.exit}
      />
      <ModalBox
        isBankModal
        modalVisible={info !== undefined}
        setModalVisible={() => setInfo(undefined)}
        text={<InfoText about={info ?? 'bank'} />}
      />
      <AddVirtualBankForm nameInCapitals open={adding} onClose={() => setAdding(false)} />
    </View>
  );
}
