import { useRef, useState } from 'react';
import { View, type ScrollView } from 'react-native';

import { Loaded } from '@/components/states/Loaded';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { useStore, useStoreDispatch } from '@/store';
import { getUserRequest, isSignedOut } from '@/store/user';
import { carTitle } from '@/utils/format';

import { isSellerOf } from '../handover/stage';
import { isPaymentCompleted } from '../handover/payment';
import { useOrder } from '../handover/useOrder';
import { NextSteps } from './NextSteps';
import { OrderActions } from './OrderActions';
import { OrderDetails } from './OrderDetails';
import { OtherParty } from './OtherParty';
import { PaymentStatus } from './PaymentStatus';

/** One purchase of a car, on which the seller and the buyer walk through the handover together. */
export function NewOrder({ route }: ScreenProps<'NewOrder'>) {
  const { user, failed } = useStore((state) => state.user);
  const signedOut = useStore(isSignedOut);
  const dispatch = useStoreDispatch();
  const { order, payment, merge } = useOrder(route.params);
  const page = useRef<ScrollView>(null);
  const [paymentTop, setPaymentTop] = useState(0);
  const [scrollEnabled, setscrollEnabled] = useState(true);

  const scrollTo = (y: number) => page.current?.scrollTo({ y, animated: true });

  const askForUser = { data: undefined, isError: failed, refetch: () => dispatch(getUserRequest()) };
  return (
    <Page
      ref={page}
      title={carTitle(order.data?.car?.Item?.attributes)}
      from="Orders"
      showNotifications={false}
      scrollEnabled={scrollEnabled}
    >
      <Loaded query={user ? order : askForUser} signedOut={signedOut}>
        {(details) => {
          if (!user) return null;
          const { Item } = details.order;
          const isSeller = isSellerOf(Item, user);
          const side = { details, isSeller };
          return (
            <>
              {Item.type === 'auction' ? (
                <OtherParty {...side} />
              ) : (
                <NextSteps
                  user={user}
                  details={details}
                  loadedAt={order.dataUpdatedAt}
                  merge={merge}
                  page={{
                    paid: isPaymentCompleted(Item, isSeller, payment.data),
                    setscrollEnabled,
                    seeStep: () => scrollTo(0),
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
        }}
      </Loaded>
    </Page>
  );
}
