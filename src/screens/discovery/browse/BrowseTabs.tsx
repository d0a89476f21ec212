import { Pressable, Text, View } from 'react-native';

import { styles } from './BrowseTabs.styles';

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
