import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import type { ServiceCategory } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { ListingPicture } from '@/components/media/ListingPicture';
import { END_SPACE } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { readCategories } from '@/kits/services/readCategories';
import { choiceKeys } from '@/platform/keys';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { Colors, Fonts, Texts } from '@/theme';

interface SelectProps {
  heading: string;
  onChosen: (category: ServiceCategory) => void;
}

/** The kinds of services, the first of which is chosen already. */
export function Select({ heading, onChosen }: SelectProps) {
  useRegisterScreen(ScreenNames.SERVICE_ADD_SELECT_SERVICE);
  const query = useQuery({ queryKey: ['service categories'], queryFn: readCategories });
  const [chosen, setChosen] = useState(0);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="heading" style={styles.heading}>
        {heading}
      </Text>
      <Loaded query={query} empty="No Services Found">
        {(categories) => (
          <>
            <View role="radiogroup" aria-label={heading} style={styles.tiles}>
              {categories.map((category, index) => (
                <Tile
                  key={category.id}
                  category={category}
                  isChosen={index === chosen}
                  onPress={() => setChosen(index)}
                />
              ))}
            </View>
            <UIButton
              text="Next"
              size="large"
              onPress={() => onChosen(categories[chosen] ?? categories[0]!)}
            />
          </>
        )}
      </Loaded>
    </ScrollView>
  );
}

interface TileProps {
  category: ServiceCategory;
  isChosen: boolean;
  onPress: () => void;
}

const Tile = ({ category: { serviceName, image }, isChosen, onPress }: TileProps) => (
  <View style={styles.place}>
    <Pressable
      role="radio"
      aria-label={serviceName}
      aria-checked={isChosen}
      style={[styles.tile, isChosen && styles.chosen]}
      onPress={onPress}
      {...choiceKeys(onPress)}
    >
      <ListingPicture source={image} style={styles.picture} />
      <Text numberOfLines={2} style={[styles.name, isChosen && styles.chosenName]}>
        {serviceName}
      </Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 20, padding: 16, paddingBottom: END_SPACE },
  heading: { ...Texts.title, textAlign: 'center', color: Colors.labelColor },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  place: { width: '33.33%', padding: 3 },
  tile: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    // Long names need all of a narrow phone's tile.
    paddingHorizontal: 2,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 999,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.white, backgroundColor: Colors.primary_Color },
  picture: { width: 36, height: 36, borderRadius: 18 },
  name: { ...Texts.caption, textAlign: 'center', color: Colors.black },
  chosenName: { ...Fonts.fontBold, color: Colors.white },
});
