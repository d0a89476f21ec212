import type { ReactElement } from 'react';
import { Platform, ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { useFootBar } from '@/components/page/floating';

import type { CardStrip } from './useCardStrip';

interface CardsProps<Item extends { _id: string }> {
  strip: CardStrip<Item>;
  renderCard: (hit: Item) => ReactElement;
}

/** The hits of a map side by side over its foot; one is in the centre. */
export function Cards<Item extends { _id: string }>({ strip, renderCard }: CardsProps<Item>) {
  const { hits, step, list, isNear, onScroll, onTouch } = strip;
  const { width } = useWindowDimensions();
  const { style, onLayout } = useFootBar(20);
  const inset = (width - step) / 2;
  return (
    <View style={[styles.strip, style]} onLayout={onLayout} onTouchStart={onTouch} onPointerDown={onTouch}>
      <ScrollView
        ref={list}
        testID="strip"
        horizontal
        pagingEnabled
        snapToInterval={step}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.x)}
        style={Platform.OS === 'web' && ({ scrollPaddingLeft: inset } as ViewStyle)}
        contentContainerStyle={{ paddingHorizontal: inset }}
      >
        {/* Not a list that leaves places out: browsers would stop at its gaps. */}
        {hits.map((hit, index) => (
          <View key={hit._id} style={[styles.place, { width: step }]}>
            {isNear(index) && renderCard(hit)}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  place: { alignItems: 'center' },
});
