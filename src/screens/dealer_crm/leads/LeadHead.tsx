import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, View } from 'react-native';

import { Colors, Texts } from '@/theme';
import { getCalendarDate } from '@/utils/schedule';

import { ratingOf, type LeadStatus } from './leadStatus';

/** When a lead came in. */
export const AddedOn = ({ date }: { date?: number }) => (
  <View style={styles.line}>
    <Ionicons aria-hidden name="calendar-outline" size={16} color={Colors.lightText} />
    <Text style={styles.date}>Added on {date !== undefined && getCalendarDate(date)}</Text>
  </View>
);

export function LeadChip({ status }: { status?: LeadStatus }) {
  const { text, icon, color } = ratingOf(status);
  return (
    <View style={styles.line}>
      <Ionicons aria-hidden name={icon} size={18} color={color} />
      <Text style={styles.status}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  date: { ...Texts.note, color: Colors.lightText },
  status: { ...Texts.label, color: Colors.darkText },
});
