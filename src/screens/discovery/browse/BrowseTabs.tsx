import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Colors, Fonts } from '@/theme';

interface BrowseTabsProps {
  chosen: number;
  onChoose: (index: number) => void;
}

export const BrowseTabs = ({ chosen, onChoose }: BrowseTabsProps) => (
  <View style={styles.bar} role="tablist">
    {['Vehicles', 'Auctions', 'Wishlist'].map((title, index) => (
      <Pressable
        key={title}
        role="tab"
        aria-selected={index === chosen}
        style={[styles.tab, index === chosen && styles.chosen]}
        onPress={() => onChoose(index)}
      >
        <Text style={[styles.title, index === chosen && styles.chosenTitle]}>{title}</Text>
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
