import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';

import type { CarOrderDetails, OrderPaymentStatus } from '@/api/records';
import { mediaUrl } from '@/api/uploads';
import { DEFAULT_USER, PLATFORM_IMAGE } from '@/assets';
import { Image } from '@/components/media/Image';
import { Section } from '@/components/page/Section';
import { Loaded } from '@/components/states/Loaded';
import { Colors, Fonts, Texts } from '@/theme';
import { nameOrPhone } from '@/utils/names';
import { formatAMPM, getFullDate } from '@/utils/schedule';

import { transfersOf } from '../handover/payment';

interface PaymentStatusProps {
  details: CarOrderDetails;
  payment: ComponentProps<typeof Loaded<OrderPaymentStatus>>['query'];
}

/** How far the money has come from the buyer over the platform to the seller. */
export function PaymentStatus({ details, payment }: PaymentStatusProps) {
  const order = details.order.Item;
  if (!transfersOf(order)) return <Section title="Payment Status" />;
  // Nobody asks how an order without its car was paid.
  const known = details.car ? payment : { ...payment, data: {} };
  return (
    <Section title="Payment Status">
      <Loaded query={known} failed="Couldn't get status">
        {(status) => <Way details={details} status={status} />}
      </Loaded>
    </Section>
  );
}

function Way({ details, status }: { details: CarOrderDetails; status: OrderPaymentStatus }) {
  const { order, seller } = details;
  const { type, cardTransferStatus, odometerDate, merchantTransferDate, sellerTransferDate } = order.Item;
  const { received = false, paidOut = false } = transfersOf(order.Item, status) ?? {};
  const paidByCard = type === 'auction' && (cardTransferStatus === 'succeeded' ? 'Paid' : 'Pending');
  const transferred = (done: boolean) => (done ? 'Transferred' : 'Pending');
  return (
    <>
      <Station
        mark={received ? 'passed' : 'reached'}
        lineBelow={received}
        picture={pictureOf(order.Item.image)}
        name={nameOrPhone(order.Item, order.Item.phone)}
        check={order.Item.verified ? 'Verified Buyer' : 'Unverified Buyer'}
        state={paidByCard || transferred(received || Boolean(odometerDate))}
        time={odometerDate}
      />
      <Station
        mark={received ? (paidOut ? 'passed' : 'reached') : 'waiting'}
        lineBelow={paidOut}
        picture={PLATFORM_IMAGE}
        name="Vantrel"
        state={paidByCard || transferred(received)}
        time={merchantTransferDate}
      />
      <Station
        mark={paidOut ? 'reached' : 'waiting'}
        picture={pictureOf(seller?.image)}
        name={nameOrPhone(seller, seller?.number)}
        check={seller?.verified ? 'Verified Seller' : 'Unverified Seller'}
        state={transferred(paidOut)}
        time={sellerTransferDate}
      />
    </>
  );
}

const pictureOf = (image?: string) => (image ? { uri: mediaUrl(image) } : DEFAULT_USER);

const marks = {
  passed: { name: 'checkmark-circle', color: Colors.primary_Color },
  reached: { name: 'radio-button-on', color: Colors.primary_Color },
  waiting: { name: 'ellipse-outline', color: Colors.lightGray2 },
} as const;

interface StationProps {
  mark: keyof typeof marks;
  /** Dark where the money has passed on; the last station has none. */
  lineBelow?: boolean;
  picture: ImageSourcePropType;
  name: string;
  /** Of somebody's identity. */
  check?: string;
  state: string;
  time?: number;
}

const Station = ({ mark, lineBelow, picture, name, check, state, time }: StationProps) => (
  <View style={styles.station}>
    <View style={styles.way}>
      <Ionicons {...marks[mark]} size={22} />
      {lineBelow !== undefined && <View style={[styles.line, lineBelow && styles.passedLine]} />}
    </View>
    <Image source={picture} style={styles.picture} />
    <View style={[styles.texts, lineBelow !== undefined && styles.aboveLine]}>
      <Text style={styles.name}>{name}</Text>
      {check && <Text style={styles.text}>{check}</Text>}
      <Text style={styles.text}>
        Status: <Text style={styles.state}>{state}</Text>
      </Text>
      {Boolean(time) && (
        <Text style={styles.text}>
          Deposited on : {getFullDate(time!)} {formatAMPM(time!)}
        </Text>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  station: { flexDirection: 'row', gap: 12 },
  way: { width: 22, alignItems: 'center' },
  line: { flex: 1, width: 3, backgroundColor: Colors.lightGray },
  passedLine: { backgroundColor: Colors.primary_Color },
  picture: { width: 44, height: 44, borderRadius: 22, backgroundColor: Colors.lightBackground },
  texts: { flex: 1, gap: 2 },
  aboveLine: { paddingBottom: 20 },
  name: { ...Texts.row, ...Fonts.fontSemiBold, color: Colors.darkText },
  text: { ...Texts.note, color: Colors.lightText },
  state: { color: Colors.blue, textDecorationLine: 'underline' },
});
