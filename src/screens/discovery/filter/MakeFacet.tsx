/*
 * Lists the makes of the market with their models, which are fetched only when a make is first
 * ticked or unfolded. Each change goes through changeMake, which finds the make by key in the
 * current store and stores a new list; the section is then drawn from that. What a make's own box
 * shows is derived by boxOf, so ticking single models needs no second write to the make.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { UICheckbox } from '@/components/fields/UICheckbox';
import { FiltersDropdown } from '@/components/page/FiltersDropdown';
import { Loaded } from '@/components/states/Loaded';
import { store } from '@/store';
import { changeFilter } from '@/store/askForCars';
import type { BucketEntry, MakeEntry } from '@/store/carFilter';
import { Colors } from '@/theme';
import { capitalize } from '@/utils/format';

import { boxOf, withAll, withModels } from './makes';
import { getModels, useFromMarket } from './market';

/** Models arrive late: the change is made to the list as it is by then. */
function changeMake(key: string, change: (make: MakeEntry) => MakeEntry) {
  const makes = store.getState().search.filters.make_and_models;
  changeFilter({ make_and_models: makes.map((make) => (make.item.key === key ? change(make) : make)) });
}

/**
 * Turns a make and its models on or off together. A make that is off and has no models yet is
 * stored as selected at once, so it counts even if the user leaves before the models come. If none
 * come, it stays ticked without them.
 */
async function tick({ item: { key }, selected, models }: MakeEntry) {
  if (selected || models.length > 0) return changeMake(key, (make) => withAll(make, !boxOf(make)));
  changeMake(key, (make) => withAll(make, true));
  const buckets = await getModels(key);
  if (buckets) changeMake(key, (make) => withModels(make, buckets));
}

/**
 * With models at hand, or when already open, this only turns visibility round. Otherwise the make
 * opens together with its models once they arrive, and stays folded if the request brings nothing.
 */
async function unfold({ item: { key }, visible, models }: MakeEntry) {
  if (visible || models.length > 0) return changeMake(key, (make) => ({ ...make, visible: !make.visible }));
  const buckets = await getModels(key);
  if (buckets) changeMake(key, (make) => ({ ...withModels(make, buckets), visible: true }));
}

/**
 * Models are matched by key, not by identity, since the list may have been rebuilt since the press
 * was drawn. The make's key limits the change to one make, even if another has a model of the same
 * name.
 */
const tickModel = (makeKey: string, chosen: BucketEntry) =>
  changeMake(makeKey, (make) => ({
    ...make,
    models: make.models.map((model) =>
      model.item.key === chosen.item.key ? { ...model, selected: !model.selected } : model,
    ),
  }));

/**
 * The list scrolls inside a page that scrolls as well, which Android allows only with
 * nestedScrollEnabled. On a window 800 high it ends at 320.
 */
export function MakeFacet() {
  const makes = useFromMarket((filters) => filters.make_and_models);
  const { height } = useWindowDimensions();
  return (
    <FiltersDropdown dropDownTitle="Makes & Models">
      <ScrollView nestedScrollEnabled style={{ maxHeight: height * 0.4 }}>
        <Loaded query={makes} isEmpty={() => false}>
          {(known) => known.map((make) => <Make key={make.item.key} make={make} />)}
        </Loaded>
      </ScrollView>
    </FiltersDropdown>
  );
}

/**
 * The capitalised name is for display and labels only; changes and requests use the raw key, such
 * as hyundai. Name and arrow are separate targets, so the models can be looked at without ticking
 * the make.
 */
function Make({ make }: { make: MakeEntry }) {
  const { item, models, visible } = make;
  const name = capitalize(item.key);
  return (
    <>
      <View style={styles.make}>
        <UICheckbox
          title={`${name} (${item.doc_count})`}
          checked={boxOf(make)}
          containerStyle={styles.name}
          onPress={() => tick(make)}
        />
        <Pressable
          role="button"
          aria-label={`Models of ${name}`}
          aria-expanded={visible}
          style={styles.arrow}
          onPress={() => unfold(make)}
        >
          <Ionicons name={visible ? 'chevron-up' : 'chevron-down'} size={20} color={Colors.darkGrey} />
        </Pressable>
      </View>
      {visible && (
        <View style={styles.models}>
          {models.map((model) => (
            <UICheckbox
              key={model.item.key}
              title={capitalize(model.item.key)}
              checked={model.selected}
              containerStyle={styles.model}
              onPress={() => tickModel(item.key, model)}
            />
          ))}
        </View>
      )}
    </>
  );
}

/**
 * The arrow's box is 44 square around an icon of 20, which gives the finger more room than the
 * drawing.
 */
const styles = StyleSheet.create({
  make: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, paddingHorizontal: 0 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  models: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: 20 },
  model: { width: '50%', paddingHorizontal: 0 },
});
