import Ionicons from '@expo/vector-icons/Ionicons';
import { DrawerActions, useNavigation } from '@react-navigation/native';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { PlaceDetails } from '@/api/places';
import { PlaceSearch } from '@/components/fields/PlaceSearch';
import { Colors } from '@/theme';

import { styles } from './Services.styles';

interface LocationBarProps {
  place: string;
  setPlace: (text: string) => void;
  onChoose: (place: PlaceDetails) => void;
  onLocate: () => void;
}

/** Where the map is, and how to move it elsewhere. */
export function LocationBar({ place, setPlace, onChoose, onLocate }: LocationBarProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <>
      <View style={[styles.bar, { paddingTop: top + 8 }]}>
        <Pressable
          role="button"
          aria-label="Open the menu"
          style={styles.square}
          onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
        >
          <Ionicons name="menu" size={28} color={Colors.primary_Color} />
        </Pressable>
        <View style={styles.place}>
          <PlaceSearch
            text={place}
            placeholder="Search Location"
            onType={setPlace}
            onClear={() => setPlace('')}
            onChoose={onChoose}
          />
        </View>
      </View>
      <Pressable
        role="button"
        aria-label="My location"
        style={[styles.square, styles.locate]}
        onPress={onLocate}
      >
        <Ionicons name="locate" size={22} color={Colors.primary_Color} />
      </Pressable>
    </>
  );
}
