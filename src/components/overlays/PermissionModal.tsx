import { useNavigation } from '@react-navigation/native';
import { Linking, Platform, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors, Fonts } from '@/theme';
import { permissionErrors, type PermissionErrorCode } from '@/utils/permissionErrors';
import { errorToast } from '@/utils/toasts';

import { CloseMark } from '../buttons/CloseMark';
import { UIButton } from '../buttons/UIButton';
import { Overlay } from './Overlay';

interface PermissionModalProps {
  errorCode: PermissionErrorCode;
  /** What the close mark does in place of going back. */
  onClose?: () => void;
  /** The screen is of use without it too: Back only closes this, as the mark does. */
  stays?: boolean;
}

/** No page can open a browser's settings. */
const openSettings = () =>
  Platform.OS === 'web'
    ? errorToast('Allow access in your browser', 'Use the icon beside the address, then reload the page.')
    : Linking.openSettings();

/** Covers a screen that can't work without a permission, which Back leaves. */
export function PermissionModal({ errorCode, onClose, stays = false }: PermissionModalProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const goBack = () => navigation.goBack();
  return (
    <Overlay aria-label="Allow Access" onRequestClose={stays ? onClose : goBack}>
      <View style={styles.cover}>
        <Text role="heading" style={styles.title}>
          Allow Access
        </Text>
        <Text style={styles.message}>{permissionErrors[errorCode].message}</Text>
        <UIButton text="Turn on" containerStyle={styles.button} onPress={openSettings} />
        <CloseMark
          size={40}
          color={Colors.white}
          style={[styles.close, { top: top + 10 }]}
          onPress={onClose ?? goBack}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.9)' },
  title: { ...Fonts.fontBold, fontSize: 20, color: Colors.white },
  message: {
    ...Fonts.fontSemiBold,
    ...Fonts.sub,
    width: '60%',
    textAlign: 'center',
    color: Colors.lightGray,
  },
  button: { width: 120, marginTop: 40 },
  close: { position: 'absolute', right: 10 },
});
