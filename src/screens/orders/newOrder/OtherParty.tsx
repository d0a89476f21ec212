import { Text, View } from 'react-native';

import { Section } from '@/components/page/Section';
import { carTitle } from '@/utils/format';
import { nameOrPhone } from '@/utils/names';

import { totalsOf } from '../handover/payment';
import { styles } from './NewOrder.styles';
import type { OrderSide } from './OrderDetails';

/** A car from an auction changes hands outside the app: whom to turn to, and what was bought. */
export function OtherParty({ details, isSeller }: OrderSide) {
  const order = details.order.Item;
  const { vin = '', attributes = {} } = details.car?.Item ?? {};
  const { odometerRange, engine = '', exterior_color = '', interior_color = '' } = attributes;
  const { email, number, ...seller } = details.seller ?? {};
  const party = isSeller
    ? { ...order, email: order.user_email, number: order.phone }
    : { ...seller, email, number };
  const { address, city, state } = party;
  return (
    <Section title={isSeller ? 'Buyer Information' : 'Seller Information'} style={styles.card}>
      <View style={styles.lines}>
        <Fact label="FullName:" text={nameOrPhone(party, party.number)} />
        <Fact label="Email:" text={party.email} />
        <Fact label="Number:" text={party.number} />
        {address && city && state && <Fact label="Address:" text={`${address} ${city} ${state}`} />}
      </View>
      <Block title="OrderId" lines={[order.orderId]} />
      <Block
        title="Description"
        lines={[
          carTitle(attributes),
          `Vin: ${vin}`,
          `Odometer: ${odometerRange?.max ?? ''}km`,
          `Engine: ${engine}`,
          `Color: Exterior- ${exterior_color} & Interior- ${interior_color}`,
        ]}
      />
      <Block
        title="Price(₹)"
        lines={[`₹${totalsOf(order).paidTotal} Paid`, `Winning Bid ₹${order.carAmount ?? ''} due at closing`]}
      />
    </Section>
  );
}

const Fact = ({ label, text = '' }: { label: string; text?: string }) => (
  <Text style={styles.text}>
    <Text style={styles.strong}>{label}</Text> {text}
  </Text>
);

const Block = ({ title, lines }: { title: string; lines: string[] }) => (
  <View style={styles.block}>
    <Text role="heading" style={styles.band}>
      {title}
    </Text>
    <View style={styles.blockBody}>
      {lines.map((line) => (
        <Text key={line} style={styles.text}>
          {line}
        </Text>
      ))}
    </View>
  </View>
);
