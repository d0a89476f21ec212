import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

import { ListingPicture } from '../media/ListingPicture';

interface PictureRowProps extends Pick<ComponentProps<typeof ListingPicture>, 'source' | 'bands'> {
  title: string;
  onPress?: () => void;
  /** A line across the top. */
  head?: ReactNode;
  /** Lies on the picture. */
  onPicture?: ReactNode;
  /** Stands at the right, with presses of its own. */
  aside?: ReactNode;
  children?: ReactNode;
}

/** A card of a list: the listing's picture on the left, lines of text on the right. */
export const PictureRow = (props: PictureRowProps) => {
  const { source, bands, title, onPress, head, onPicture, aside, children } = props;
  // The keyboard stops at whatever takes presses.
  const Main = onPress ? Pressable : View;
  return (
    <View style={styles.card}>
      <Main role={onPress && 'button'} style={styles.main} onPress={onPress}>
        {head && <View style={styles.head}>{head}</View>}
        <View style={styles.body}>
          <ListingPicture source={source} bands={bands} style={styles.picture}>
            {onPicture}
          </ListingPicture>
          <View style={styles.texts}>
            <Text style={styles.title}>{title}</Text>
            {children}
          </View>
        </View>
      </Main>
      {aside}
    </View>
  );
};

interface RowLineProps {
  icon?: ComponentProps<typeof Ionicons>['name'];
  /** For what the row is looked at first: a price, an outcome. */
  strong?: boolean;
  children: ReactNode;
}

export const RowLine = ({ icon, strong = false, children }: RowLineProps) => (
  <View style={styles.line}>
    {icon && <Ionicons aria-hidden name={icon} size={15} color={Colors.lightText} />}
    <Text style={[styles.text, strong && styles.strong]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginHorizontal: 12,
    marginTop: 12,
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  main: { flex: 1, gap: 10, padding: 10 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 8,
    paddingBottom: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderColor,
  },
  body: { flexDirection: 'row', gap: 12 },
  picture: { width: 116, height: 100, aspectRatio: 'auto', borderRadius: 8 },
  texts: { flex: 1, gap: 3 },
  title: { ...Fonts.fontSemiBold, ...Fonts.sub, color: Colors.labelColor },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { ...Fonts.fontRegular, ...Fonts.small, flexShrink: 1, color: Colors.lightText },
  strong: { ...Fonts.fontBold, ...Fonts.sub, color: Colors.darkText },
});
