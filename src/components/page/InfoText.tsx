import { StyleSheet, Text } from 'react-native';

import { PLAID_WEBSITE, STRIPE_WEBSITE, URL_FAQ } from '@/config';
import { openLink } from '@/platform/openLink';
import { Colors, Texts } from '@/theme';

import { TextLink } from '../buttons/TextLink';

const plaid = { site: 'the Plaid Website', address: PLAID_WEBSITE };

const topics = {
  identity: {
    text: 'Identity verification is required for all buyers and sellers in order to maintain the security of our platform and the transactions that take place on it. This step is done through Plaid, our third-party verification & security service.',
    ...plaid,
  },
  bank: {
    text: 'Banking information is verified and secured through Plaid, our third-party verification & security service.',
    ...plaid,
  },
  card: {
    text: 'Credit card information is verified and secured through Stripe, our third-party credit card security service.',
    site: 'the Stripe Website',
    address: STRIPE_WEBSITE,
  },
};

/** Who checks what the user gives, and where to read more about it. */
export function InfoText({ about }: { about: keyof typeof topics }) {
  const { text, site, address } = topics[about];
  return (
    <Text style={styles.text}>
      {text} More information on it can be found on{' '}
      <TextLink style={styles.link} onPress={() => openLink(address)}>
        {site}
      </TextLink>{' '}
      as well as <FaqLink />
    </Text>
  );
}

/** Its words stay on one line. */
export const FaqLink = () => (
  <TextLink style={styles.link} onPress={() => openLink(URL_FAQ)}>
    {'our\u00a0FAQ\u00a0page.'}
  </TextLink>
);

const styles = StyleSheet.create({
  text: { ...Texts.note, paddingRight: 12, color: Colors.darkText },
  link: { color: Colors.skyBlue },
});
