import { StyleSheet, Text } from 'react-native';

import type { Contact, ServiceOrderRecord, UserAccount } from '@/api/records';
import { TextLink } from '@/components/buttons/TextLink';
import { Section } from '@/components/page/Section';
import { openLink } from '@/platform/openLink';
import { Colors, Texts } from '@/theme';
import { knownName } from '@/utils/names';

import { rolesOf } from './steps';

interface PeopleProps {
  record: ServiceOrderRecord;
  user: UserAccount;
}

/** The others who take part. */
export function People({ record, user }: PeopleProps) {
  const { orderItem, sellerData, serviceOwnerData, carOrder } = record;
  const { firstName, lastName, user_email: email, phone: number } = orderItem;
  const { buyer, carSeller } = rolesOf(record, user);
  return (
    <>
      {!buyer && <Person title="Bought By" person={{ firstName, lastName, email, number }} />}
      {carOrder && (buyer || !carSeller) && <Person title="Car Sold By" person={sellerData} />}
      {(buyer || carSeller) && <Person title="Service By" person={serviceOwnerData} />}
    </>
  );
}

interface PersonProps {
  title: string;
  person?: Contact & { email?: string };
}

function Person({ title, person = {} }: PersonProps) {
  const { email, number } = person;
  return (
    <Section title={title} style={styles.card}>
      <Text style={styles.name}>{knownName(person)}</Text>
      {email && (
        <TextLink style={styles.link} onPress={() => void openLink(`mailto:${email}`)}>
          {email}
        </TextLink>
      )}
      {number && (
        <TextLink style={styles.link} onPress={() => void openLink(`tel:${number}`)}>
          {number}
        </TextLink>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4 },
  name: { ...Texts.heading, color: Colors.darkText },
  // High enough for a thumb.
  link: { ...Texts.row, alignSelf: 'flex-start', paddingVertical: 6 },
});
