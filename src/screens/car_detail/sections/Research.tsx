import Ionicons from '@expo/vector-icons/Ionicons';
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { Section } from '@/components/page/Section';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { openCarList, type CarWishes } from '@/shell/openCarList';
import { filteredBodyType } from '@/store/carFilter';
import { Colors, Fonts, Texts } from '@/theme';
import { indianStates } from '@/utils/indianStates';

import { bandText, similarTo } from './similarCars';

/** Lists that lie over something the user will go back to. */
const listsOnTop = ['SearchScreen', 'Search'] as const;

interface ResearchProps {
  carItem: CarListing;
  /** For a car that takes bids, once it is known. */
  bidsStartingPrice?: number | string;
}

/** Leads to cars that are like this one in one respect. */
export function Research({ carItem, bidsStartingPrice }: ResearchProps) {
  const { attributes = {}, price, bidsEnabled, locationData } = carItem;
  const { fuel_type: fuel, type: body, make } = attributes;
  const state = indianStates.find(({ abbreviation }) => abbreviation === locationData?.state)?.name ?? 'N/A';
  const base = Number(bidsEnabled ? bidsStartingPrice : price?.buy_now_price);
  const { ofPrice, ofFuel, ofBody, ofMake } = similarTo(attributes, base);

  const navigation = useNavigation();
  const show = (wishes: CarWishes) => () => {
    const { routes, index } = navigation.getState() ?? { routes: [], index: 0 };
    openCarList(
      wishes,
      listsOnTop.find((name) => name === routes[index - 1]?.name),
    );
  };
  const showPrice = () => {
    show(ofPrice)();
    logEvent('research_mobile_click', ScreenNames.BUYER_CAR_DETAILS);
  };

  return (
    <View style={styles.section}>
      <Section title="Find similar vehicles" style={styles.card}>
        {base > 0 && <Link text={`Used cars in ${state} in ${bandText(base)}`} onPress={showPrice} />}
        {fuel && (
          <Link
            text={['Used', fuel, body, 'cars in', state].filter(Boolean).join(' ')}
            onPress={show(ofFuel)}
          />
        )}
        {filteredBodyType(body) && <Link text={`Used ${body} cars in ${state}`} onPress={show(ofBody)} />}
        {make && <Link text={`Used ${make} cars in ${state}`} onPress={show(ofMake)} />}
      </Section>
    </View>
  );
}

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="link" aria-label={text} style={styles.link} onPress={onPress}>
    <Ionicons name="checkmark-circle-outline" size={20} color={Colors.green} />
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  section: { padding: 16 },
  card: { gap: 4 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 40 },
  text: {
    ...Texts.note,
    ...Fonts.fontMedium,
    flex: 1,
    color: Colors.blue,
    textDecorationLine: 'underline',
  },
});
