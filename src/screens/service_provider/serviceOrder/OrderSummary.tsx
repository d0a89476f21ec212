import { StyleSheet, Text, View } from 'react-native';

import { moment } from '@/api/fields';
import type { ServiceOrderRecord } from '@/api/records';
import { TextLink } from '@/components/buttons/TextLink';
import { ListingPicture } from '@/components/media/ListingPicture';
import { Section } from '@/components/page/Section';
import { OrderStatus } from '@/kits/orders/rows/OrderStatus';
import { navigate } from '@/shell/navigation';
import { Colors, Fonts, Texts } from '@/theme';
import { formatAMPM, getFullDate, readSchedule } from '@/utils/schedule';

/** Which order this is, how far it has come, and what was bought. */
export function OrderSummary({ record }: { record: ServiceOrderRecord }) {
  const { orderItem, serviceItem } = record;
  const { orderId, date, status, amount = '', isDateConfirmed, ownerSchedule } = orderItem;
  const placed = moment(date);
  const agreed = isDateConfirmed && ownerSchedule && readSchedule(ownerSchedule);
  return (
    <>
      <Section style={styles.summary}>
        <View style={styles.texts}>
          <Text style={styles.id}>ORDER ID: {orderId}</Text>
          {placed && (
            <Text style={styles.text}>
              {getFullDate(placed)} at {formatAMPM(placed)}
            </Text>
          )}
          {agreed && (
            <Text style={styles.agreed}>
              Appointment: {getFullDate(agreed)} at {formatAMPM(agreed)}
            </Text>
          )}
        </View>
        <OrderStatus status={status} />
      </Section>
      <Section title="Items" style={styles.items}>
        <View style={styles.line}>
          <ListingPicture source={serviceItem?.image} style={styles.picture} />
          {serviceItem && (
            <TextLink
              style={styles.service}
              onPress={() => navigate('ServiceDetails', { id: serviceItem.id })}
            >
              {serviceItem.name ?? ''}
            </TextLink>
          )}
          <Text style={styles.text}>₹ {amount}</Text>
        </View>
        <View style={[styles.line, styles.total]}>
          <Text style={styles.strong}>Total</Text>
          <Text style={styles.strong}>₹{amount}</Text>
        </View>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  // Codes without a label of their own are long: they go below.
  summary: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 190, gap: 2 },
  id: { ...Texts.label, color: Colors.darkText },
  text: { ...Texts.text, color: Colors.lightText },
  agreed: { ...Texts.text, color: Colors.darkText },
  strong: { ...Texts.row, ...Fonts.fontSemiBold, color: Colors.darkText },
  items: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  picture: { width: 56, height: 56, aspectRatio: 'auto', borderRadius: 8 },
  service: { ...Texts.row, flex: 1 },
  total: { paddingTop: 12, borderTopWidth: 1, borderTopColor: Colors.lightBackground },
});
