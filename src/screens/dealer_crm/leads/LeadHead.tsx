import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors, Texts } from '@/theme';
import { getCalendarDate } from '@/utils/schedule';

import { ratingOf, type LeadStatus } from './leadStatus';

interface CameInProps {
  date?: number;
  text?: string;
}

/** When a lead or an offer came in. */
export const AddedOn = ({ date, text = 'Added on' }: CameInProps) => (
  <View style={styles.line}>
    <Ionicons aria-hidden name="calendar-outline" size={16} color={Colors.lightText} />
    <Text style={styles.date}>
      {text} {date !== undefined && getCalendarDate(date)}
    </Text>
  </View>
);

interface StateChipProps {
  text: string;
  icon: ComponentProps<typeof Ionicons>['name'];
  color: string;
}

/** How far it has come. */
export const StateChip = ({ text, icon, color }: StateChipProps) => (
  <View style={styles.line}>
    <Ionicons aria-hidden name={icon} size={18} color={color} />
    <Text style={styles.status}>{text}</Text>
  </View>
);

export function LeadChip({ status }: { status?: LeadStatus }) {
  const { text, icon, color } = ratingOf(status);
  return <StateChip text={text} icon={icon} color={color} />;
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  date: { ...Texts.note, color: Colors.lightText },
  status: { ...Texts.label, color: Colors.darkText },
});
