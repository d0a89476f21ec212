/*
 * Styles a floating button: a round part with an optional title tab on its left. The container
 * sets no `bottom`, as the component works that out.
 */
import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

import { BUTTON_SIZE } from '../page/floating';

/**
 * The tab's margin of -8 tucks its end under the circle, which is drawn later; of its right
 * padding of 16, 8 stay visible.
 */
export const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    right: 15,
    flexDirection: 'row',
    alignItems: 'center',
  },
  titleTab: {
    minWidth: 80,
    height: 35,
    marginRight: -8,
    paddingLeft: 12,
    paddingRight: 16,
    justifyContent: 'center',
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
    backgroundColor: Colors.primary_Color,
  },
  title: { ...Fonts.fontBold, ...Fonts.h2, textAlign: 'center', color: Colors.white },
  circle: {
    borderRadius: BUTTON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary_Color,
    ...Shadows.floating,
  },
  image: { width: '100%', height: '100%', borderRadius: BUTTON_SIZE / 2 },
});
