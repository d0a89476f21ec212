import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { PaymentActivity } from '@/api/records';
import { ListingPicture } from '@/components/media/ListingPicture';
import { Colors, Fonts, Shadows } from '@/theme';
import { formatCurrency } from '@/utils/format';
import { getFullDateWithDashInverted2 } from '@/utils/schedule';

interface TransactionRowProps {
  transaction: PaymentActivity;
  onPress: () => void;
}

/** A car that the user has bought or sold. */
export function TransactionRow({ transaction, onPress }: TransactionRowProps) {
  const { type, thumbnail, itemName, name = '', orderDate, amount } = transaction;
  const sold = type === 'selling';
  const band = sold ? { text: 'Sold', color: Colors.green } : { text: 'Purchased', color: Colors.purple };
  return (
    <Pressable role="button" style={styles.card} onPress={onPress}>
      <ListingPicture source={thumbnail} bands={[band]} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.strong}>{itemName}</Text>
        <Line icon="shield-checkmark" text={`${sold ? 'Sold to' : 'Bought from'} ${name.slice(0, 10)}...`} />
        <Line icon="calendar" text={`Completed on ${getFullDateWithDashInverted2(orderDate)}`} />
        <Text style={styles.strong}>{formatCurrency(amount)}</Text>
      </View>
    </Pressable>
  );
}

interface LineProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  text: string;
}

const Line = ({ icon, text }: LineProps) => (
  <View style={styles.line}>
    <Ionicons name={icon} size={14} color={Colors.labelColor} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    minHeight: 120,
    flexDirection: 'row',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  picture: { width: '38%', aspectRatio: 'auto' },
  texts: { flex: 1, justifyContent: 'center', gap: 6, padding: 12 },
  strong: { ...Fonts.fontBold, ...Fonts.sub2, lineHeight: 20, color: Colors.darkText },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { ...Fonts.fontRegular, ...Fonts.small, lineHeight: 18, flexShrink: 1, color: Colors.lightText },
});
