import { StyleSheet, Text } from 'react-native';

import type { Contact, UserAccount } from '@/api/records';
import { TextLink } from '@/components/buttons/TextLink';
import { Section } from '@/components/page/Section';
import { openLink } from '@/platform/openLink';
import { Colors, Fonts, Texts } from '@/theme';

interface BuyerInfoProps {
  buyer?: Contact;
  role: UserAccount['role'];
}

export const BuyerInfo = ({ buyer: { firstName, lastName, number } = {}, role }: BuyerInfoProps) => (
  <Section title="Buyer Info" style={styles.lines}>
    <Text style={styles.text}>
      <Text style={styles.label}>Name:</Text> {firstName && lastName ? `${firstName} ${lastName}` : 'N/A'}
    </Text>
    <Text style={styles.text}>
      <Text style={styles.label}>Phone Number:</Text> <Number number={number} role={role} />
    </Text>
  </Section>
);

/** Sales agents have the server ring the buyer, and never see the number. */
function Number({ number, role }: { number?: string } & Pick<BuyerInfoProps, 'role'>) {
  if (role === 'sales_field') return 'XXXXXXXXXX';
  if (!number) return <Text style={styles.none}>No Contact Available</Text>;
  return (
    <TextLink aria-label={`Call ${number}`} onPress={() => void openLink(`tel:${number}`)}>
      {number}
    </TextLink>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 8 },
  text: { ...Texts.row, color: Colors.darkText },
  label: Fonts.fontSemiBold,
  none: { color: Colors.gray },
});
