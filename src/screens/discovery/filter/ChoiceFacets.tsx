/*
 * Draws the filter sections for body type, exterior colour and fuel, each a dropdown of checkboxes
 * with chips for what is chosen. Body types and colours are read straight from the store, fuels
 * through the market query. A press on a box or a chip takes the same path: flip copies the list
 * with one entry turned round, and changeFilter stores the copy, from which the section is drawn
 * again.
 */
import type { ComponentType } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import {
  CAR_MODEL_CONVERTIBLE,
  CAR_MODEL_COUPE,
  CAR_MODEL_HATCHBACK,
  CAR_MODEL_JEEP,
  CAR_MODEL_LIMOUSINE,
  CAR_MODEL_PICKUP,
  CAR_MODEL_ROADSTER,
  CAR_MODEL_SEDAN,
  CAR_MODEL_SUV,
  CAR_MODEL_TRUCK,
  CAR_MODEL_VAN,
  CAR_MODEL_WAGON,
} from '@/assets/drawings/bodyTypes';
import { ColourSwatch } from '@/components/fields/ColourSwatch';
import { UICheckbox } from '@/components/fields/UICheckbox';
import { FiltersDropdown } from '@/components/page/FiltersDropdown';
import { Loaded } from '@/components/states/Loaded';
import { useStore } from '@/store';
import { changeFilter } from '@/store/askForCars';
import { Colors, Texts } from '@/theme';

import { useFromMarket } from './market';

/**
 * Keyed by the names of the imports, which the image field of a body type must match exactly.
 */
const drawings: Record<string, ComponentType<{ width: number; height: number }>> = {
  CAR_MODEL_CONVERTIBLE,
  CAR_MODEL_COUPE,
  CAR_MODEL_HATCHBACK,
  CAR_MODEL_JEEP,
  CAR_MODEL_LIMOUSINE,
  CAR_MODEL_PICKUP,
  CAR_MODEL_ROADSTER,
  CAR_MODEL_SEDAN,
  CAR_MODEL_SUV,
  CAR_MODEL_TRUCK,
  CAR_MODEL_VAN,
  CAR_MODEL_WAGON,
};

/** Chosen when it wasn't, and the other way round. */
const flip = <Entry extends { selected: boolean }>(entries: Entry[], flipped: Entry) =>
  entries.map((entry) => (entry === flipped ? { ...entry, selected: !entry.selected } : entry));

/**
 * Since chips stand for selected entries only, pressing one with the flipping handler always
 * unticks it.
 */
const chipsOf = <Entry extends { selected: boolean }>(
  entries: Entry[],
  textOf: (entry: Entry) => string,
  press: (entry: Entry) => void,
) =>
  entries
    .filter(({ selected }) => selected)
    .map((entry) => ({ text: textOf(entry), onPress: () => press(entry) }));

/**
 * The handler flips by identity, so it must get an entry of the very list read here; an equal copy
 * would change nothing.
 */
export function BodyType({ expanded }: { expanded?: boolean }) {
  const types = useStore((state) => state.search.filters.body_type);
  // Both sides are compared in lower case: after typing "suv" the SUV chip is left out, while its
  // box below stays checked.
  const term = useStore((state) => state.search.searchTerm.toLowerCase());
  const press = (type: (typeof types)[number]) => changeFilter({ body_type: flip(types, type) });

  // A typed body type has the search field to show it.
  const chips = chipsOf(types, ({ name }) => name, press).filter(({ text }) => text.toLowerCase() !== term);
  return (
    <FiltersDropdown dropDownTitle="Body Type" expandedFilter={expanded} chips={chips}>
      <View style={styles.cells}>
        {types.map((type) => {
          // An image name without a drawing gives undefined, and the cell then shows its name
          // alone.
          const Drawing = drawings[type.image];
          return (
            <Pressable
              key={type.name}
              role="checkbox"
              aria-checked={type.selected}
              aria-label={type.name}
              style={[styles.body, type.selected && styles.chosenBody]}
              onPress={() => press(type)}
            >
              {Drawing && <Drawing width={64} height={30} />}
              <Text style={styles.text}>{type.name}</Text>
            </Pressable>
          );
        })}
      </View>
    </FiltersDropdown>
  );
}

/**
 * Sizes follow the window so that swatches keep their proportions on each phone. The ring is 12
 * high and placed by hand: at a width of 400 the swatch is 44 high, its middle lies at 22, and the
 * ring starts at 22 - 6 = 16. It turns white on black, where a black one would vanish.
 */
export function ExteriorColor() {
  const colours = useStore((state) => state.search.filters.exteriorColors);
  const { width } = useWindowDimensions();
  const press = (colour: (typeof colours)[number]) => changeFilter({ exteriorColors: flip(colours, colour) });
  return (
    <FiltersDropdown dropDownTitle="Exterior Color" chips={chipsOf(colours, ({ color }) => color, press)}>
      <View style={styles.cells}>
        {colours.map((colour) => (
          <Pressable
            key={colour.color}
            role="checkbox"
            aria-checked={colour.selected}
            aria-label={colour.color}
            style={styles.colour}
            onPress={() => press(colour)}
          >
            <ColourSwatch colour={colour} style={{ width: width / 6.5, height: width * 0.11 }} />
            {colour.selected && (
              <View
                style={[
                  styles.ring,
                  {
                    top: width * 0.055 - 6,
                    borderColor: colour.color === 'Black' ? Colors.white : Colors.black,
                  },
                ]}
              />
            )}
            <Text style={styles.text}>{colour.color}</Text>
          </Pressable>
        ))}
      </View>
    </FiltersDropdown>
  );
}

/**
 * Until the market has answered there is no data, and the empty list keeps the chips from failing.
 * Entries with an empty key are dropped before drawing, and since a press stores the filtered
 * list, they leave the store as well. The filter keeps the entry objects themselves, so flipping
 * by identity still works. An empty list counts as loaded and draws no boxes.
 */
export function FuelType() {
  const fromMarket = useFromMarket((filters) => filters.fuelTypes);
  const fuels = (fromMarket.data ?? []).filter(({ item }) => item.key !== '');
  const press = (fuel: (typeof fuels)[number]) => changeFilter({ fuelTypes: flip(fuels, fuel) });
  return (
    <FiltersDropdown dropDownTitle="Fuel Type" chips={chipsOf(fuels, ({ item }) => item.key, press)}>
      <Loaded query={fromMarket} isEmpty={() => false}>
        {() => (
          <View style={styles.cells}>
            {fuels.map((fuel) => (
              <UICheckbox
                key={fuel.item.key}
                title={fuel.item.key}
                checked={fuel.selected}
                containerStyle={styles.fuel}
                onPress={() => press(fuel)}
              />
            ))}
          </View>
        )}
      </Loaded>
    </FiltersDropdown>
  );
}

/**
 * In a row 360 wide, three body cells start at 108 each and with two gaps of 8 take 340; the 20
 * left over is shared by growing. A fourth doesn't fit and wraps, and a cell alone in the last row
 * grows across it.
 */
const styles = StyleSheet.create({
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  text: { ...Texts.caption, textAlign: 'center', color: Colors.darkText },

  /** Three in a row, from edge to edge. */
  body: {
    flexGrow: 1,
    flexBasis: '30%',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.lightGray2,
    backgroundColor: Colors.lightBackground,
  },
  chosenBody: { borderColor: Colors.black, backgroundColor: Colors.white },

  colour: { alignItems: 'center', gap: 2 },
  ring: { position: 'absolute', width: 12, height: 12, borderRadius: 6, borderWidth: 2 },

  fuel: { width: '48%', paddingHorizontal: 0 },
});
