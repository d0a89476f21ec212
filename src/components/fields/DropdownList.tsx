/*
 * Shows the items as a scrolling list, optionally under a search line, and passes the pressed
 * item's value to `onChoose`. The typed query narrows the rows through `matching`, while the
 * choice stays with the caller, whose `value` decides which row has the check mark.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import {
  FlatList,
  Pressable,
  Text,
  TextInput,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Colors } from '@/theme';
import { matching } from '@/utils/matching';

import { styles } from './DropdownList.styles';

export interface DropdownListProps<Value> {
  /**
   * Values must differ as text, since `String(value)` is the row's key.
   */
  items: { label: string; value: Value }[];
  /**
   * Null or undefined marks no row.
   */
  value?: Value | null;
  /**
   * Also called for the row already chosen. The list doesn't close itself.
   */
  onChoose: (value: Value) => void;
  searchable?: boolean;
  dropDownContainerStyle?: StyleProp<ViewStyle>;
  listItemLabelStyle?: StyleProp<TextStyle>;
  itemSeparatorStyle?: StyleProp<ViewStyle>;
}

export function DropdownList<Value extends string | number | boolean>({
  items,
  value,
  onChoose,
  searchable = false,
  dropDownContainerStyle,
  listItemLabelStyle,
  itemSeparatorStyle,
}: DropdownListProps<Value>) {
  // Lives only as long as the list is mounted, and stays empty without the search line.
  const [query, setQuery] = useState('');
  // "handled" lets the first tap on a row choose it while the keyboard is open; otherwise that tap
  // would only close the keyboard.
  return (
    <View style={[styles.list, dropDownContainerStyle]}>
      {searchable ? (
        <TextInput
          aria-label="Search"
          placeholder="Search..."
          placeholderTextColor={Colors.gray}
          value={query}
          onChangeText={setQuery}
          style={styles.search}
        />
      ) : null}
      <FlatList
        data={matching(items, query, (item) => item.label)}
        keyExtractor={(item) => String(item.value)}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={() => <View style={itemSeparatorStyle} />}
        renderItem={({ item }) => (
          <Pressable
            role="radio"
            aria-checked={item.value === value}
            style={({ pressed }) => [styles.item, pressed && styles.pressed]}
            onPress={() => onChoose(item.value)}
          >
            <Text style={[styles.label, listItemLabelStyle]}>{item.label}</Text>
            {item.value === value ? (
              <Ionicons name="checkmark" size={18} color={Colors.primary_Color} />
            ) : null}
          </Pressable>
        )}
      />
    </View>
  );
}
