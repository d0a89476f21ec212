/*
 * Draws a horizontal list of cards along the bottom of a map, one card per hit. The strip passed
 * in supplies the hits, the width of a step and the list's ref, and it receives the scroll
 * position in return. The caller decides what a card looks like.
 */
import '@/platform/mouseDrag';

import type { ReactElement } from 'react';
import { FlatList, Platform, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFootBar } from '@/components/page/floating';

import type { CardStrip } from './useCardStrip';

interface CardsProps<Item extends { _id: string }> {
  strip: CardStrip<Item>;
  renderCard: (hit: Item) => ReactElement;
}

/** The hits of a map side by side over its foot; one is in the centre. */
export function Cards<Item extends { _id: string }>({ strip, renderCard }: CardsProps<Item>) {
  const { hits, step, list, onScroll } = strip;
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // Half the width that a card leaves free, so that the first and the last card can also stand in
  // the centre. With a window of 400 and a step of 320 it is 40: card 2 begins at 40 + 2 * 320 =
  // 680, and scrolled by 640 it stands 40 from the left. The padding, `getItemLayout` and the
  // web's scroll padding must all use this same value.
  const inset = (width - step) / 2;
  return (
    <View style={[styles.strip, { paddingBottom: 20 + bottom }]} onLayout={useFootBar()}>
      <FlatList
        ref={list}
        testID="strip"
        horizontal
        data={hits}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => <View style={[styles.place, { width: step }]}>{renderCard(item)}</View>}
        getItemLayout={(_, index) => ({ length: step, offset: inset + step * index, index })}
        initialNumToRender={3}
        windowSize={7}
        pagingEnabled
        snapToInterval={step}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.x)}
        style={Platform.OS === 'web' && ({ scrollPaddingLeft: inset } as ViewStyle)}
        contentContainerStyle={{ paddingHorizontal: inset }}
      />
    </View>
  );
}

/**
 * `box-none` lets touches beside the cards through to the map beneath.
 */
const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  place: { alignItems: 'center' },
});
