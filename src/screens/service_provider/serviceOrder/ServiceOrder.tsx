import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ServiceOrderRecord, UserAccount } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { RowSection } from '@/components/page/Section';
import { Failed } from '@/components/states/Failed';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { useRegisterScreen } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';

import { Answer, Proposal } from './Appointment';
import { Downloads } from './Downloads';
import { CodeEntry, GenerateCode, ShownCode } from './HandoverCode';
import { OrderSummary } from './OrderSummary';
import { PayoutAccount } from './PayoutAccount';
import { People } from './People';
import { SellerSignature } from './SellerSignature';
import { ServiceReport } from './ServiceReport';
import { StepRow } from './StepRow';
import { stepsOf, type Step } from './steps';
import { SERVICE_ORDER, useServiceOrder, type StepProps } from './useServiceOrder';

const panels: Partial<Record<Step, ComponentType<StepProps>>> = {
  proposal: Proposal,
  answer: Answer,
  delivery: ({ record }) => (
    <StepRow title="Verify Buyer" onPress={() => navigate('VerificationBuyer', namesIn(record))} />
  ),
  account: PayoutAccount,
  code: GenerateCode,
  codeEntry: CodeEntry,
  carImages: ({ record }) => (
    <View style={styles.panel}>
      <UIButton
        text="Add Car Images"
        type="secondary"
        size="large"
        onPress={() => navigate('TransportationImages', namesIn(record))}
      />
    </View>
  ),
  sign: SellerSignature,
  shownCode: ShownCode,
  report: ServiceReport,
};

const namesIn = ({ orderItem: { orderId, date, serviceId }, carOrder }: ServiceOrderRecord) => ({
  orderId,
  date,
  serviceId,
  carId: carOrder?.carId,
});

/** One service that was bought with a car, and what it asks of whoever looks at it. */
export function ServiceOrder({ route }: ScreenProps<'ServiceOrder'>) {
  useRegisterScreen(SERVICE_ORDER);
  const { order, merge, look } = useServiceOrder(route.params);
  useRefetchOnFocus(order.refetch);

  const draw = (user: UserAccount, record: ServiceOrderRecord) => {
    const due = stepsOf(record, user);
    const steps = due.flatMap((step) => {
      const Panel = panels[step];
      return Panel ? <Panel key={step} {...{ user, record, merge, look }} /> : [];
    });
    return (
      <>
        {order.isError && <Failed error={order.error} text={FAILED} onRetry={order.refetch} />}
        <OrderSummary record={record} />
        {steps.length > 0 && <RowSection title="Actions">{steps}</RowSection>}
        {due.includes('invoiceFile') && <Downloads order={record.orderItem} due={due} />}
        <People record={record} user={user} />
      </>
    );
  };

  return (
    <Page title="Order Details" from="Orders" showNotifications={false} onRefresh={order.refetch}>
      <ForUser>
        {(user) => (
          <Loaded query={order} failed={FAILED}>
            {(record) => draw(user, record)}
          </Loaded>
        )}
      </ForUser>
    </Page>
  );
}

const FAILED = "Couldn't get order";

const styles = StyleSheet.create({ panel: { paddingVertical: 12 } });
