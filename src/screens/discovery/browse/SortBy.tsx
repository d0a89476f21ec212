import Ionicons from '@expo/vector-icons/Ionicons';
import { useFocusEffect } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Backdrop } from '@/components/overlays/Backdrop';
import { useFocusInside } from '@/platform/focusInside';
import { choiceKeys, onKeys } from '@/platform/keys';
import { useBackAction } from '@/platform/useBackAction';
import { store, useStore } from '@/store';
import { searchWithFilter } from '@/store/askForCars';
import type { CarFilterState } from '@/store/carFilter';
import { toggleSortBy } from '@/store/ui';
import { Colors, Fonts, Shadows } from '@/theme';

interface SortOption {
  name: string;
  field: CarFilterState['sort_by']['field'];
  type: CarFilterState['sort_by']['type'];
  icon: ComponentProps<typeof Ionicons>['name'];
}

const options: SortOption[] = [
  { name: 'Best Match', field: '', type: '', icon: 'star' },
  { name: 'Year (Low To High)', field: 'year', type: 'asc', icon: 'calendar' },
  { name: 'Year (High To Low)', field: 'year', type: 'desc', icon: 'calendar' },
  { name: 'Kms Driven (Low To High)', field: 'odometer', type: 'asc', icon: 'speedometer' },
  { name: 'Kms Driven (High To Low)', field: 'odometer', type: 'desc', icon: 'speedometer' },
  { name: 'Price (Low To High)', field: 'price', type: 'asc', icon: 'logo-usd' },
  { name: 'Price (High To Low)', field: 'price', type: 'desc', icon: 'logo-usd' },
];

function sortBy({ field, type }: SortOption) {
  searchWithFilter({ sort_by: { type, field, error: false } });
  store.dispatch(toggleSortBy());
}

/** The store remembers the open menu, which must not wait for whoever comes back to the screen. */
function close() {
  if (store.getState().ui.toggleSoryBy) store.dispatch(toggleSortBy());
}
const closeOnLeaving = () => close;

export function SortBy() {
  const open = useStore((state) => state.ui.toggleSoryBy);
  const current = useStore((state) => state.search.filters.sort_by);
  const menu = useFocusInside(open);
  useBackAction(() => {
    close();
    return true;
  }, open);
  useFocusEffect(closeOnLeaving);
  if (!open) return null;
  return (
    <View ref={menu} tabIndex={-1} style={StyleSheet.absoluteFill} {...onKeys({ Escape: close })}>
      <Backdrop onPress={close} />
      <View style={styles.menu} role="radiogroup" aria-label="Sort by">
        {options.map((option) => {
          const { name, field, type, icon } = option;
          const chosen = field === current.field && type === current.type;
          const color = chosen ? Colors.white : Colors.gray;
          return (
            <Pressable
              key={name}
              role="radio"
              aria-checked={chosen}
              style={[styles.option, chosen && styles.chosen]}
              onPress={() => sortBy(option)}
              {...choiceKeys(() => sortBy(option))}
            >
              <Ionicons name={icon} size={16} color={color} />
              {type !== '' && (
                <Ionicons name={type === 'asc' ? 'arrow-up' : 'arrow-down'} size={14} color={color} />
              )}
              <Text style={[styles.name, { color }]}>{name}</Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    top: 4,
    right: 10,
    width: 224,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.white,
    ...Shadows.floating,
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: 44,
    paddingHorizontal: 10,
    backgroundColor: Colors.lightBackground,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderColor,
  },
  chosen: { backgroundColor: Colors.labelColor },
  name: { ...Fonts.fontMedium, fontSize: 12, flex: 1 },
});
