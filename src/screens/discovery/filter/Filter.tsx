/*
 * Puts all filter sections on one page, with two buttons in a bar below. The sections write their
 * choices to the store themselves, so the page passes them no values, only which ones start
 * expanded. Leaving by whatever route passes the beforeRemove listener, which searches if
 * something has changed; the buttons go back through it too. A section named in the route's
 * parameters is also scrolled into view.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, type PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { UIOutlineButton } from '@/components/buttons/UIOutlineButton';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { FootBar } from '@/components/page/FootBar';
import { logEvent, ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { store } from '@/store';
import { clearFilter, searchFirstPage, searchIfChanged } from '@/store/askForCars';
import { Colors } from '@/theme';

import { BodyType, ExteriorColor, FuelType } from './ChoiceFacets';
import { MakeFacet } from './MakeFacet';
import { useMarket } from './market';
import { Badges, OwnerType, Transmission, VehicleType } from './PlainFacets';
import { RangeFacet } from './RangeFacet';

/** What the car lists are narrowed to. Each press is stored at once; the list behind follows when this is left. */
export function Filter({ route }: ScreenProps<'Filter'>) {
  useRegisterScreen(ScreenNames.CAR_SEARCH_FILTERS);
  // Opened without parameters, the filter has no section to expand or scroll to.
  const { expandPrice, expandYear, expandBodyTypes } = route.params ?? {};
  const navigation = useNavigation();
  const page = useRef<ScrollView>(null);
  // The jump is not animated, so the page seems to open at the section.
  const showFrom = (y: number) => page.current?.scrollTo({ y, animated: false });
  useRefetchOnFocus(useMarket().refetch);
  // Listening to the removal covers the header, the system's back and the buttons alike. The
  // effect returns the function that ends the listening, so no listener outlives the screen.
  useEffect(() => navigation.addListener('beforeRemove', () => searchIfChanged()), [navigation]);

  // The search comes before the query is read, so the event logs what the store holds after it.
  const save = () => {
    searchFirstPage();
    const { query } = store.getState().search;
    logEvent('update_filter_cars', ScreenNames.CAR_SEARCH_FILTERS, { ...query });
    navigation.goBack();
  };
  // Going back straight after clearing lets the removal listener compare and search.
  const clear = () => {
    clearFilter();
    navigation.goBack();
  };

  return (
    <View style={styles.page}>
      <Page ref={page} title="FILTERS" from="Back" showNotifications={false}>
        <View style={styles.sections}>
          <Badges />
          <Divider />
          <OwnerType />
          <Divider />
          <VehicleType />
          <Divider />
          <Transmission />
          <Divider />
          <MakeFacet />
          <Divider />
          <Asked when={expandPrice} show={showFrom}>
            <RangeFacet field="price" expanded={expandPrice} />
          </Asked>
          <Divider />
          <Asked when={expandYear} show={showFrom}>
            <RangeFacet field="year" expanded={expandYear} />
          </Asked>
          <Divider />
          <RangeFacet field="odometer" />
          <Divider />
          <Asked when={expandBodyTypes} show={showFrom}>
            <BodyType expanded={expandBodyTypes} />
          </Asked>
          <Divider />
          <ExteriorColor />
          <Divider />
          <FuelType />
        </View>
      </Page>
      <View style={styles.foot}>
        <Buttons clear={clear} save={save} />
      </View>
    </View>
  );
}

/** The section that a chip has opened the filter for comes into view, once. */
function Asked({
  when = false,
  show,
  children,
}: PropsWithChildren<{ when?: boolean; show: (y: number) => void }>) {
  // A ref rather than state, as changing it needs no new drawing. It keeps the value of the first
  // render; later changes of the prop are ignored.
  const waits = useRef(when);
  return (
    <View
      onLayout={({ nativeEvent }) => {
        // The position is known only once laid out, and is measured from the parent, so this view
        // has to be a direct child of the sections. Unfolding a section above lays it out again;
        // the flag, by then false, keeps the page from jumping back.
        if (waits.current) show(nativeEvent.layout.y);
        waits.current = false;
      }}
    >
      {children}
    </View>
  );
}

const Divider = () => <View style={styles.divider} />;

function Buttons({ clear, save }: { clear: () => void; save: () => void }) {
  const { width } = useWindowDimensions();
  // At a width of 400 each button gets 140; with the gap of 16 they take 296, centred with 52 free
  // on both sides.
  const half = { width: width * 0.35 };
  return (
    <FootBar>
      <View style={styles.buttons}>
        <UIOutlineButton text="Clear Filters" size="large" containerStyle={half} onPress={clear} />
        <UIButton text="Show Vehicles" size="large" containerStyle={half} onPress={save} />
      </View>
    </FootBar>
  );
}

/**
 * The page takes all height that the fixed foot leaves.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  /** Beside the page, not over its end: what the keyboard comes to would be hidden there. */
  foot: { height: 75 },
  sections: { gap: 12 },
  divider: { height: 1, backgroundColor: Colors.borderColor },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
});
