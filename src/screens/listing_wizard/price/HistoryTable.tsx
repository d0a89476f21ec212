import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';

import { Section } from '@/components/page/Section';
import { Colors, Texts } from '@/theme';

interface HistoryTableProps {
  title: string;
  rows: { date: number; price: string }[];
  /** How the time of day is written. */
  clock: string;
}

/** The prices that a vehicle has had so far. */
export const HistoryTable = ({ title, rows, clock }: HistoryTableProps) => (
  <Section title={title} style={styles.card}>
    {rows.length === 0 ? (
      <Text style={[styles.cell, styles.none]}>No Pricing to show.</Text>
    ) : (
      <>
        <Row cells={['Date', 'Time', 'Price']} isHeader />
        {rows.map(({ date, price }) => (
          <Row key={date} cells={[dayjs(date).format('D/M/YYYY'), dayjs(date).format(clock), price]} />
        ))}
      </>
    )}
  </Section>
);

const Row = ({ cells, isHeader = false }: { cells: string[]; isHeader?: boolean }) => (
  <View style={[styles.row, isHeader && styles.header]}>
    {cells.map((text) => (
      <Text key={text} style={[styles.cell, isHeader && styles.headerText]}>
        {text}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 45,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightBackground,
  },
  header: { backgroundColor: Colors.primary_Color },
  cell: { ...Texts.text, flex: 1, textAlign: 'center', color: Colors.lightText },
  headerText: { color: Colors.white },
  none: { padding: 20 },
});
