/*
 * Draws the top of the car page: title and views, a strip of chips, then place and mileage. Its
 * data comes from the listing, apart from the free test drive, which the page decides, and the
 * credit, which is read from the store. Presses on the seller's chips pass through a wrapper that
 * logs them before the page's badge sheet gets to explain them.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import type { CarListing, LocationData } from '@/api/records';
import { Fact } from '@/components/page/Fact';
import type { BadgeSheetProps } from '@/kits/cars/badges/badgeSheet';
import { FreeTestDrive, SellerChips } from '@/kits/cars/badges/SellerChips';
import { kilometres } from '@/kits/cars/cards/cardRules';
import { systemAlert } from '@/platform/systemAlert';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { useStore } from '@/store';
import { Colors, Fonts, Texts } from '@/theme';
import { creditOf } from '@/utils/credit';
import { fullCarTitle } from '@/utils/format';
import { indianStates } from '@/utils/indianStates';

/** "Hyderabad,Telangana, 500067", as far as it is known. */
function locationText({ city, state, zipCode }: LocationData = {}) {
  // An abbreviation that is not in the list gives undefined and simply drops out of the text.
  const stateName = indianStates.find(({ abbreviation }) => abbreviation === state)?.name;
  const place = [city, stateName].filter(Boolean).join(',');
  // Missing parts leave no stray commas: a city 'Hyderabad' with zip code '500067' and no state
  // gives "Hyderabad, 500067", and the zip code alone gives "500067". With nothing known the
  // joined text is empty and 'Unknown' takes its place.
  return [place, zipCode].filter(Boolean).join(', ') || 'Unknown';
}

interface CarHeadProps extends BadgeSheetProps {
  car: CarListing;
  /**
   * CarPage works this out from the device's position, so it can turn true after the first render.
   */
  hasFreeTestDrive: boolean;
}

const log = (event: string) => logEvent(event, ScreenNames.BUYER_CAR_DETAILS);

/** Which car this is, who sells it and where it stands. */
export function CarHead({ car, hasFreeTestDrive, setSelectedBadge, ...sheet }: CarHeadProps) {
  // The defaults let a listing that is known just in part be drawn: no attributes, zero views, and
  // no seller chips as long as the role is missing. They step in for undefined, not for null.
  const { attributes = {}, views = 0, sellerDetails: { role, verified } = {}, locationData } = car;
  const credit = useStore(({ user }) => creditOf(user.user));
  // The page's own handler is taken out of the props above, so spreading the remaining sheet props
  // after this one cannot overwrite it. The type is borrowed from the prop to keep both signatures
  // the same.
  const explain: typeof setSelectedBadge = (topic) => {
    setSelectedBadge?.(topic);
    // A press on 'verified' still reaches the sheet but does not count as a look at the seller's
    // details.
    if (topic !== 'verified') log('seller_details_mobile_click');
  };
  const openLoans = () => {
    navigate('CarLoan');
    log('car_loan_mobile_click');
  };

  return (
    <View style={styles.head}>
      <View style={styles.row}>
        <Text role="heading" style={styles.title}>
          {fullCarTitle(attributes)}
        </Text>
        <Fact icon="eye-outline" color={Colors.gray}>
          {views} Views
        </Fact>
      </View>
      {/* In one line, or the page would jump when the device's position brings another chip. */}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.chips}
      >
        {role && <SellerChips seller={{ type: role, verified }} setSelectedBadge={explain} {...sheet} />}
        {hasFreeTestDrive && (
          <Pressable role="button" aria-label="Free Test Drive" onPress={explainTestDrive}>
            <FreeTestDrive />
          </Pressable>
        )}
        {credit === 'approved' && (
          <Pressable role="button" style={styles.approved} onPress={openLoans}>
            <Ionicons name="wallet" size={16} color={Colors.white} />
            <Text style={styles.approvedText}>Pre-approved</Text>
          </Pressable>
        )}
      </ScrollView>
      <View style={[styles.row, styles.place]}>
        <Fact icon="location" color={Colors.yellow} long>
          {locationText(locationData)}
        </Fact>
        <Fact icon="speedometer-outline" color={Colors.gray}>
          {kilometres(attributes, ' km')}
        </Fact>
      </View>
    </View>
  );
}

/**
 * Needs nothing from the component, so it lives outside and stays the same function between
 * renders. It is read when CarHead renders, by which time the module has run to its end.
 */
const explainTestDrive = () =>
  void systemAlert(
    'Free Test Drive',
    'This vehicle stands within 7 km of you, so you can try it free of charge.',
  );

/**
 * The strip's margin of -16 cancels the head's padding of 16, so chips can scroll to the very
 * edges of the screen. The padding of 16 inside the strip then puts the first chip back in line
 * with the title.
 */
const styles = StyleSheet.create({
  head: { gap: 10, paddingHorizontal: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  title: { ...Texts.title, maxWidth: '70%', color: Colors.labelColor },
  strip: { marginHorizontal: -16 },
  chips: { alignItems: 'center', gap: 5, paddingHorizontal: 16, paddingVertical: 2 },
  approved: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 26,
    paddingHorizontal: 8,
    borderRadius: 5,
    backgroundColor: Colors.black,
  },
  approvedText: { ...Texts.tiny, ...Fonts.fontSemiBold, color: Colors.white },
  place: { paddingTop: 10, borderTopWidth: 1, borderTopColor: Colors.lightBackground },
});
