/*
 * Puts the order screen together. useOrder loads the order and its payment; once a user and an
 * order are there, draw works out which side is looking and hands that to each section. The page
 * owns the scrolling: the steps can lock it or ask it to move to the payment section or back to
 * the top.
 */
import { useRef, useState } from 'react';
import { View, type ScrollView } from 'react-native';

import type { CarOrderDetails, UserAccount } from '@/api/records';
import { Failed } from '@/components/states/Failed';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { carTitle } from '@/utils/format';

import { isPaymentCompleted } from '../handover/payment';
import { isSellerOf } from '../handover/stage';
import { useOrder } from '../handover/useOrder';
import { NextSteps } from './NextSteps';
import { OrderActions } from './OrderActions';
import { OrderDetails } from './OrderDetails';
import { OtherParty } from './OtherParty';
import { PaymentStatus } from './PaymentStatus';

/** One purchase of a car, on which the seller and the buyer walk through the handover together. */
export function NewOrder({ route }: ScreenProps<'NewOrder'>) {
  const { order, payment, merge, look } = useOrder(route.params);
  const page = useRef<ScrollView>(null);
  // Measured by onLayout and updated when the content above changes height. With the section at
  // 900, "See Payment Status" scrolls to 900.
  const [paymentTop, setPaymentTop] = useState(0);
  // Switched off while the seller signs, so that a finger's stroke draws instead of moving the
  // page.
  const [scrollEnabled, setscrollEnabled] = useState(true);
  const scrollTo = (y: number) => page.current?.scrollTo({ y, animated: true });

  // Runs only with a user and a loaded order. An error can still occur then, when a later load
  // fails; it is shown above the order that is already there.
  const draw = (user: UserAccount, details: CarOrderDetails) => {
    const { Item } = details.order;
    // Depends on the signed-in user, so the same order gives each party a different screen.
    const isSeller = isSellerOf(Item, user);
    const side = { details, isSeller };
    return (
      <>
        {order.isError && <Failed error={order.error} onRetry={order.refetch} />}
        {Item.type === 'auction' ? (
          <OtherParty {...side} />
        ) : (
          <NextSteps
            {...{ user, details, merge, look }}
            seeStep={() => scrollTo(0)}
            page={{
              paid: payment.data && isPaymentCompleted(Item, isSeller, payment.data),
              setscrollEnabled,
              // Reads paymentTop from the latest render, so it follows the section as it moves.
              seePaymentStatus: () => scrollTo(paymentTop),
            }}
          />
        )}
        <OrderDetails {...side} />
        <View onLayout={({ nativeEvent }) => setPaymentTop(nativeEvent.layout.y)}>
          <PaymentStatus details={details} payment={payment} />
        </View>
        <OrderActions {...side} />
      </>
    );
  };

  return (
    <Page
      ref={page}
      title={carTitle(order.data?.car?.Item?.attributes)}
      from="Orders"
      showNotifications={false}
      scrollEnabled={scrollEnabled}
    >
      <ForUser>{(user) => <Loaded query={order}>{(details) => draw(user, details)}</Loaded>}</ForUser>
    </Page>
  );
}
