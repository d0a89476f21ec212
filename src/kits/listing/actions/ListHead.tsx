import Ionicons from '@expo/vector-icons/Ionicons';
import { useState, type ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { UITextInput } from '@/components/fields/UITextInput';
import { Colors, Fonts } from '@/theme';

interface ListHeadProps {
  searchText: string;
  onChangeText: (text: string) => void;
  /** Rows for the present text are on their way. */
  searching: boolean;
  onSearch: () => void;
  /** Stands beside the search icon. */
  beside?: ReactNode;
  /** Stands at the right. */
  aside?: ReactNode;
}

/** The heading of a list of cars. Its icon shows the search field; hidden again, the field keeps its text. */
export function ListHead({ searchText, onChangeText, searching, onSearch, beside, aside }: ListHeadProps) {
  const [open, setOpen] = useState(false);
  return (
    <View style={styles.head}>
      <View style={styles.row}>
        <Text style={styles.title}>Selling</Text>
        <SquareButton
          label={open ? 'Hide search' : 'Show search'}
          icon={open ? 'close' : 'search'}
          onPress={() => setOpen(!open)}
        />
        {beside}
        <View style={styles.aside}>{aside}</View>
      </View>
      {open && <SearchRow {...{ searchText, onChangeText, searching, onSearch }} />}
    </View>
  );
}

type SearchRowProps = Pick<ListHeadProps, 'searchText' | 'onChangeText' | 'searching' | 'onSearch'> & {
  /** Empties the field; some lists begin anew then. */
  onClear?: () => void;
};

/** A field and the button that searches. */
export const SearchRow = ({ searchText, onChangeText, searching, onSearch, onClear }: SearchRowProps) => (
  <View style={styles.row}>
    <UITextInput
      placeholder="Search"
      value={searchText}
      onChangeText={onChangeText}
      handleSubmit={onSearch}
      returnKeyType="search"
      inputWrapStyle={styles.field}
      containerStyle={styles.fieldBox}
      endIcon={
        searchText !== '' && (
          <Pressable
            role="button"
            aria-label="Clear search"
            hitSlop={10}
            onPress={onClear ?? (() => onChangeText(''))}
          >
            <Ionicons name="close-circle" size={20} color={Colors.gray} />
          </Pressable>
        )
      }
    />
    <SquareButton label="Search" icon="search" busy={searching} onPress={onSearch} />
  </View>
);

/** How many cars the server has, above the first of them. */
export const Count = ({ total }: { total?: number }) =>
  total !== undefined && (
    <Text style={styles.count}>
      {total} {total > 1 ? 'vehicles' : 'vehicle'}
    </Text>
  );

interface SquareButtonProps {
  label: string;
  icon: 'search' | 'close' | 'eye' | 'eye-off';
  busy?: boolean;
  onPress: () => void;
}

export const SquareButton = ({ label, icon, busy = false, onPress }: SquareButtonProps) => (
  <Pressable role="button" aria-label={label} aria-busy={busy} style={styles.square} onPress={onPress}>
    {busy ? (
      <ActivityIndicator size="small" color={Colors.white} />
    ) : (
      <Ionicons name={icon} size={18} color={Colors.white} />
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  head: { gap: 10, paddingHorizontal: 12, paddingVertical: 10, backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.labelColor },
  aside: { flex: 1, alignItems: 'flex-end' },
  field: { flex: 1 },
  fieldBox: { marginVertical: 0, marginHorizontal: 0 },
  count: {
    ...Fonts.fontMedium,
    ...Fonts.small,
    marginTop: 10,
    marginRight: 14,
    textAlign: 'right',
    color: Colors.darkText,
  },
  square: {
    width: 36,
    height: 36,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.labelColor,
  },
});
