import { StyleSheet, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { Field } from '@/components/fields/Field';
import { Colors } from '@/theme';

import type { useFindCar } from './useFindCar';

export const FindCar = ({ find }: { find: ReturnType<typeof useFindCar> }) => (
  <View style={styles.box}>
    <Field
      field={find.number}
      placeholder="Enter VIN"
      autoCapitalize="characters"
      autoCorrect={false}
      maxLength={10}
      returnKeyType="search"
      // What is found belongs to the number that stands there.
      disabled={find.searching}
      onSubmitEditing={() => find.search()}
    />
    <UIButton text="Search" size="large" loading={find.searching} onPress={() => find.search()} />
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 12, paddingHorizontal: 16, paddingBottom: 16, backgroundColor: Colors.white },
});
