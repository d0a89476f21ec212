import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef, useState } from 'react';
import { FlatList, Platform, Pressable, ScrollView, Text, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/theme';
import { matching } from '@/utils/matching';

import { Overlay } from '../overlays/Overlay';
import { ROW_HEIGHT, styles } from './SearchList.styles';

interface SearchListProps<Item> {
  id: string;
  items: Item[];
  onChoose: (item: Item) => void;
  /** The back arrow: the choice stays. */
  onBack: () => void;
  /** The close mark: the choice is cleared. */
  onClear: () => void;
}

/** A long list over the whole screen. */
export function SearchList<Item extends { Name: string }>({
  id,
  items,
  onChoose,
  onBack,
  onClear,
}: SearchListProps<Item>) {
  const insets = useSafeAreaInsets();
  const list = useRef<FlatList<Item>>(null);
  const [query, setQuery] = useState('');
  const [letter, setLetter] = useState('');
  const [scrolled, setScrolled] = useState(false);
  const shown = matching(items, query, (item) => item.Name);
  const letters = [...new Set(shown.map((item) => item.Name.charAt(0)))].sort();

  function goTo(chosen: string) {
    setLetter(chosen);
    list.current?.scrollToIndex({
      index: shown.findIndex((item) => item.Name.startsWith(chosen)),
      animated: false,
    });
  }

  return (
    // A phone's back button leaves the list open; a browser's Escape key goes back.
    <Overlay
      id={id}
      aria-label="Choose one"
      animationType="slide"
      onRequestClose={Platform.select({ web: onBack })}
    >
      <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <View style={styles.bar}>
          <Pressable role="button" aria-label="Back" hitSlop={10} onPress={onBack}>
            <Ionicons name="arrow-back" size={24} color={Colors.black} />
          </Pressable>
          <TextInput
            aria-label="Search"
            placeholder="Search..."
            placeholderTextColor={Colors.gray}
            value={query}
            onChangeText={setQuery}
            style={styles.search}
          />
          <Pressable role="button" aria-label="Clear choice" hitSlop={10} onPress={onClear}>
            <Ionicons name="close" size={24} color={Colors.black} />
          </Pressable>
        </View>
        <Text style={styles.prompt}>Choose one...</Text>
        <View style={styles.body}>
          <FlatList
            ref={list}
            data={shown}
            keyExtractor={(item, index) => `${index} ${item.Name}`}
            getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
            keyboardShouldPersistTaps="handled"
            scrollEventThrottle={100}
            onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 100)}
            ListEmptyComponent={<Text style={styles.prompt}>Nothing found</Text>}
            renderItem={({ item }) => (
              <Pressable
                role="button"
                style={({ pressed }) => [styles.row, pressed && styles.pressed]}
                onPress={() => onChoose(item)}
              >
                <Text numberOfLines={2} style={styles.name}>
                  {item.Name}
                </Text>
              </Pressable>
            )}
          />
          <ScrollView
            style={styles.index}
            contentContainerStyle={styles.letters}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
          >
            {letters.map((each) => (
              <Pressable
                key={each}
                role="button"
                aria-label={`Go to ${each}`}
                style={styles.letter}
                onPress={() => goTo(each)}
              >
                <Text style={[styles.letterText, each === letter && styles.currentLetter]}>{each}</Text>
              </Pressable>
            ))}
          </ScrollView>
        </View>
        {scrolled ? (
          <Pressable
            role="button"
            aria-label="Back to top"
            style={[styles.toTop, { bottom: 20 + insets.bottom }]}
            onPress={() => list.current?.scrollToOffset({ offset: 0 })}
          >
            <Ionicons name="arrow-up" size={22} color={Colors.white} />
          </Pressable>
        ) : null}
      </View>
    </Overlay>
  );
}
