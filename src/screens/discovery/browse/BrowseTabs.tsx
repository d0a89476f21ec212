import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Colors, Fonts } from '@/theme';

const titles = ['Vehicles', 'Auctions', 'Wishlist'] as const;
export type BrowseTab = (typeof titles)[number];

interface BrowseTabsProps {
  chosen: BrowseTab;
  onChoose: (tab: BrowseTab) => void;
}

export const BrowseTabs = ({ chosen, onChoose }: BrowseTabsProps) => (
  <View style={styles.bar} role="tablist">
    {titles.map((title) => (
      <Pressable
        key={title}
        role="tab"
        aria-selected={title === chosen}
        style={[styles.tab, title === chosen && styles.chosen]}
        onPress={() => onChoose(title)}
      >
        <Text style={[styles.title, title === chosen && styles.chosenTitle]}>{title}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginBottom: 14, backgroundColor: Colors.white },
  tab: {
    flex: 1,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 4,
    borderBottomColor: Colors.transparent,
  },
  chosen: { borderBottomColor: Colors.primary_Color },
  title: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.gray },
  chosenTitle: { color: Colors.black },
});
