import { Text, View } from 'react-native';

import { UIButton } from '@/components/kit/UIButton';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { useStore } from '@/store';
import { signOut } from '@/store/session';
import { personName } from '@/utils/names';

import { styles } from './SignInPage.styles';

export function Menu() {
  const user = useStore((state) => state.user.user);
  const logout = async () => {
    await signOut();
    logEvent('logout', ScreenNames.GENERAL_MENU);
  };
  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader isShowLogo />
      <View style={styles.content}>
        <Text role="heading" style={[styles.title, styles.centred]}>
          {user?.dealerName || personName(user ?? undefined)}
        </Text>
        <UIButton
          text="Sign Out"
          type="outline"
          containerStyle={styles.button}
          onPress={() => logout().catch(console.warn)}
        />
      </View>
    </View>
  );
}
