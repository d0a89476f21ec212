/*
 * Lists the money of an order as lines of a label and an amount. The car and its price stand on
 * top for both sides; below, the seller sees the price going to their account, and the buyer sees
 * fees, the total and what was paid by bank or card. The sums come from the payment helpers, and
 * only the choice of lines is made here.
 */
import { Text, View } from 'react-native';

import type { CarOrderDetails } from '@/api/records';
import { Section } from '@/components/page/Section';
import { PROCESSING_FEE } from '@/config';
import { capitalize, carTitle } from '@/utils/format';

import { servicesAmount, totalsOf } from '../handover/payment';
import { styles } from './NewOrder.styles';

/**
 * What a section needs to know to draw itself for one side of the order; the order's actions use
 * it too.
 */
export interface OrderSide {
  details: CarOrderDetails;
  isSeller: boolean;
}

/** What the car costs: the seller sees what comes in, the buyer what goes out. */
export function OrderDetails({ details, isSeller }: OrderSide) {
  // Without a price the default leaves a bare ₹ and not the word "undefined".
  const { carAmount = '' } = details.order.Item;
  return (
    <Section title="Order Details" style={styles.card}>
      <View style={styles.line}>
        <Text style={[styles.link, styles.label]} numberOfLines={2}>
          {carTitle(details.car?.Item?.attributes)}
        </Text>
        <Text style={styles.link}>₹{carAmount}</Text>
      </View>
      {isSeller ? <SellerLines details={details} /> : <BuyerLines details={details} />}
    </Section>
  );
}

type Lines = Pick<OrderSide, 'details'>;

/**
 * The total and the income are the same carAmount, with nothing taken off. The income line needs
 * the account's mask and is left out without it.
 */
function SellerLines({ details: { order, sellerAccount } }: Lines) {
  const { carAmount = '' } = order.Item;
  return (
    <>
      <Amount label="Total Amount" text={`₹${carAmount}`} />
      <View style={styles.divider} />
      {sellerAccount?.mask && (
        <Amount
          label={`${sellerAccount.name ?? ''} ${sellerAccount.subtype ?? ''} *${sellerAccount.mask}`}
          text={`+₹${carAmount}`}
          look={styles.income}
        />
      )}
    </>
  );
}

/**
 * An auction shows the card's payment as its first line and paidTotal as its total. Any other
 * order lists services and the platform fee, totals with totalAmount and puts the card's payment
 * below the divider.
 */
function BuyerLines({ details: { order, buyerAccount, services = [] } }: Lines) {
  // These amounts are tested with Boolean() further down because a plain 0 before && would itself
  // be rendered, and React Native fails on text outside a Text.
  const { type, cardDetails, bankPaymentAmount, cardPaymentAmount, stripeCharges } = order.Item;
  const { totalAmount, paidTotal } = totalsOf(order.Item);
  const isAuction = type === 'auction';
  // The last four characters: "12345678" gives "5678", and an order without a card gives an empty
  // string.
  const card = cardDetails?.cardNumber?.slice(-4) ?? '';
  return (
    <>
      {isAuction ? (
        <Amount label={`Card * ${card}`} text={`₹${cardPaymentAmount ?? 0}`} />
      ) : (
        <>
          {services.length > 0 && (
            <Amount
              label={services.map(({ serviceType = 'Service' }) => serviceType).join(', ')}
              text={`₹${servicesAmount(order.Item)}`}
            />
          )}
          <Amount label="Platform Fee" text={`₹${PROCESSING_FEE}`} />
        </>
      )}
      {Boolean(stripeCharges) && <Amount label="Card Transaction Fee" text={`₹${stripeCharges}`} />}
      <Amount label="Total Amount" text={`₹${isAuction ? paidTotal : totalAmount}`} />
      {!isAuction && <View style={styles.divider} />}
      {Boolean(bankPaymentAmount) && (
        <Amount
          label={(buyerAccount?.name ?? '').split(' ').map(capitalize).join(' ')}
          text={`- ₹${bankPaymentAmount}`}
          look={styles.expense}
        />
      )}
      {Boolean(cardPaymentAmount) && !isAuction && (
        <Amount label={`Card *${card}`} text={`- ${cardPaymentAmount}`} look={styles.expense} />
      )}
    </>
  );
}

/**
 * The look comes last in the array, so its colour replaces that of the normal text.
 */
const Amount = ({ label, text, look }: { label: string; text: string; look?: object }) => (
  <View style={styles.line}>
    <Text style={[styles.text, styles.label]}>{label}</Text>
    <Text style={[styles.text, look]}>{text}</Text>
  </View>
);
