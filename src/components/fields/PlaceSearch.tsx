import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef, useState } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { placeDetails, suggestPlaces, type PlaceDetails, type PlaceSuggestion } from '@/api/places';
import { Colors, Fonts, Shadows } from '@/theme';

import { UITextInput } from './UITextInput';

interface PlaceSearchProps {
  text: string;
  placeholder: string;
  onType: (text: string) => void;
  onClear: () => void;
  onChoose: (place: PlaceDetails) => void;
}

/**
 * Finds a place by its name. Its suggestions hang below the field, over whatever is there, so it wants to be placed
 * absolutely. What fails is only logged: the map can still be moved by hand.
 */
export function PlaceSearch({ text, placeholder, onType, onClear, onChoose }: PlaceSearchProps) {
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);
  /** What the suggestions are for. Answers for earlier texts may come later. */
  const typed = useRef('');
  const [asked, setAsked] = useState('');

  function suggest(next: string) {
    typed.current = next;
    setAsked(next);
    // The service would refuse to look for nothing.
    if (next.trim() === '') return setSuggestions([]);
    suggestPlaces(next).then(
      (found) => typed.current === next && setSuggestions(found),
      () => undefined,
    );
  }

  async function choose({ place_id }: PlaceSuggestion) {
    Keyboard.dismiss();
    const chosenFor = typed.current;
    const place = await placeDetails(place_id).catch(() => undefined);
    if (!place || typed.current !== chosenFor) return;
    suggest('');
    onChoose(place);
  }

  // The map may have been moved instead, and named another place.
  const open = suggestions.length > 0 && text === asked;
  return (
    <View>
      <UITextInput
        aria-label="Place"
        placeholder={placeholder}
        value={text}
        onChangeText={(next) => {
          onType(next);
          suggest(next);
        }}
        returnKeyType="search"
        containerStyle={[styles.field, open && styles.openField]}
        inputStyle={[styles.text, Fonts.h2]}
        endIcon={
          text !== '' && (
            <Pressable
              role="button"
              aria-label="Clear"
              hitSlop={12}
              onPress={() => {
                suggest('');
                onClear();
              }}
            >
              <Ionicons name="close-circle" size={20} color={Colors.gray} />
            </Pressable>
          )
        }
      />
      {open && (
        <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
          {suggestions.map((suggestion) => (
            <Pressable
              key={suggestion.place_id}
              role="button"
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              onPress={() => choose(suggestion)}
            >
              <Text style={styles.text}>{suggestion.description}</Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginVertical: 0, marginHorizontal: 0, minHeight: 44 },
  openField: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  text: { ...Fonts.fontRegular, ...Fonts.sub, color: Colors.black },
  list: {
    maxHeight: 220,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: Colors.white,
    ...Shadows.floating,
  },
  row: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: Colors.borderColor,
  },
  pressed: { backgroundColor: Colors.lightBackground },
});
