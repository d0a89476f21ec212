import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, Text, type LayoutRectangle } from 'react-native';

import { Colors } from '@/theme';

import { styles } from './StepTiles.styles';

type Glyph = keyof typeof Ionicons.glyphMap;
type Outlined<Name> = Name extends `${infer Icon}-outline` ? Icon & Glyph : never;

export interface Step {
  title: string;
  /** One that also comes as an outline. */
  icon: Outlined<Glyph>;
  /** Shows a check mark in place of the icon while another step is current. */
  done?: boolean;
  /** Takes no press. */
  locked?: boolean;
}

interface StepTilesProps {
  steps: readonly Step[];
  current?: number;
  /** Without it the tiles only show progress. */
  onPress?: (index: number) => void;
}

export function StepTiles({ steps, current, onPress }: StepTilesProps) {
  const row = useRef<ScrollView>(null);
  const width = useRef(0);
  const places = useRef<LayoutRectangle[]>([]);
  /** Not all tiles fit on a phone: one beyond the edge comes into view, with the end of the one before. */
  const show = (place?: LayoutRectangle) => {
    const isBeyond = place && place.x + place.width > width.current;
    row.current?.scrollTo({ x: isBeyond ? place.x - 60 : 0, animated: false });
  };
  useEffect(() => show(places.current[current ?? 0]), [current]);

  return (
    <ScrollView
      ref={row}
      horizontal
      keyboardShouldPersistTaps="handled"
      role="tablist"
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
        show(places.current[current ?? 0]);
      }}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.tiles}
    >
      {steps.map(({ title, icon, done, locked }, index) => {
        const isCurrent = index === current;
        const [iconColor, titleColor] = isCurrent
          ? [Colors.purple, Colors.white]
          : done
            ? [Colors.labelColor, Colors.labelColor]
            : [Colors.grey_light, Colors.lightText];
        return (
          <Pressable
            key={title}
            role="tab"
            aria-label={title}
            aria-selected={isCurrent}
            disabled={!onPress || locked}
            style={[styles.tile, isCurrent && styles.currentTile]}
            onLayout={({ nativeEvent }) => {
              places.current[index] = nativeEvent.layout;
              if (isCurrent) show(nativeEvent.layout);
            }}
            onPress={() => onPress?.(index)}
          >
            <Ionicons
              name={isCurrent ? icon : done ? 'checkmark-circle' : `${icon}-outline`}
              size={20}
              color={iconColor}
            />
            <Text style={[styles.title, { color: titleColor }]}>{title}</Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}
