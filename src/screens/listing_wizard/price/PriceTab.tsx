import { useState } from 'react';
import { Text } from 'react-native';

import { ChoiceButtons } from '@/components/buttons/ChoiceButtons';
import { Section } from '@/components/page/Section';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';

import { Auction } from './Auction';
import { BuyNow } from './BuyNow';
import { styles } from './price.styles';
import { useTerms } from './useTerms';

const methods = [
  { value: false, text: 'Buy Now' },
  { value: true, text: 'Bid Price' },
];

/** How the vehicle is sold. The choice is this tab's own until one of the two panes saves it. */
export function PriceTab(props: TabProps) {
  const [byBids, setByBids] = useState(Boolean(props.listing.bidsEnabled));
  const terms = useTerms(props.listing);
  const Pane = byBids ? Auction : BuyNow;
  return (
    <Pane {...props} terms={terms}>
      <Section title="Vehicle Pricing" style={styles.card}>
        <Text style={styles.text}>
          You can either list your vehicle with a set buy now price and accept offers from buyers, or as an
          auction with a starting bid. Select your preferred method of sale to begin:
        </Text>
        <ChoiceButtons options={methods} value={byBids} onChange={setByBids} label="Method of sale" />
      </Section>
    </Pane>
  );
}
