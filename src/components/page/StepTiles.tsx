import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, Text } from 'react-native';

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
  const [width, setWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  // As far along the row as the current tile is among all: it's then on view, with some of what follows.
  const place = (Math.max(0, contentWidth - width) * (current ?? 0)) / Math.max(1, steps.length - 1);
  useEffect(() => row.current?.scrollTo({ x: place }), [place]);

  return (
    <ScrollView
      ref={row}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onContentSizeChange={setContentWidth}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.tiles}
    >
      {steps.map(({ title, icon, done, locked }, index) => {
        const isCurrent = index === current;
        const color = isCurrent ? Colors.white : done ? Colors.labelColor : Colors.grey_light;
        return (
          <Pressable
            key={title}
            role="tab"
            aria-label={title}
            aria-selected={isCurrent}
            disabled={!onPress || locked}
            style={[styles.tile, isCurrent && styles.currentTile]}
            onPress={() => onPress?.(index)}
          >
            <Ionicons
              name={isCurrent ? icon : done ? 'checkmark-circle' : `${icon}-outline`}
              size={20}
              color={color}
            />
            <Text style={[styles.title, { color }]}>{title}</Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}
