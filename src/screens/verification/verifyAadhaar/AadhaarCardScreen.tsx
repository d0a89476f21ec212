import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FormScroll } from '@/components/fields/FormScroll';
import { IdentityStep, IdentityTiles } from '@/kits/identity/steps/IdentityStep';
import { styles } from '@/kits/identity/steps/steps.styles';
import { useIdentityCheck } from '@/kits/identity/useIdentityCheck';
import type { ScreenProps } from '@/shell/routeParams';

/** Where users prove their identity outside any purchase or listing. */
export function AadhaarCardScreen({ navigation }: ScreenProps<'VerifyAadhaar'>) {
  const { top } = useSafeAreaInsets();
  // The user may have gone elsewhere while the selfie was matched.
  const check = useIdentityCheck(() => navigation.isFocused() && navigation.goBack());
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <IdentityTiles check={check} />
      <FormScroll>
        <IdentityStep check={check} />
      </FormScroll>
    </View>
  );
}
