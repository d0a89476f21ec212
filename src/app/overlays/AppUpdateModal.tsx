import { Platform, StyleSheet, Text, View } from 'react-native';

import { UPDATE_IMAGE } from '@/assets';
import { UIButton } from '@/components/buttons/UIButton';
import { UIOutlineButton } from '@/components/buttons/UIOutlineButton';
import { Image } from '@/components/media/Image';
import { GOOGLE_APP_URL, IOS_APP_URL } from '@/config';
import { openLink } from '@/platform/openLink';
import { Colors, Fonts } from '@/theme';

interface Props {
  onClose: () => void;
  /** The update may not be put off. */
  hardUpdate: boolean;
}

export function AppUpdateModal({ onClose, hardUpdate }: Props) {
  const openStore = () => openLink(Platform.OS === 'ios' ? IOS_APP_URL : GOOGLE_APP_URL);
  const button = hardUpdate ? styles.wideButton : styles.button;
  return (
    <View style={styles.page}>
      <Image source={UPDATE_IMAGE} style={styles.picture} contentFit="cover" />
      <View style={styles.texts}>
        <Text style={styles.title}>Unlock the latest and greatest features on Vantrel! 🚗✨</Text>
        <Text style={styles.text}>
          We’ve packed in exciting updates to enhance your car buying, selling, and servicing experience. From
          improved performance to new tools that make your journey smoother, this update has it all. Don’t
          miss out on the enhancements designed just for you.
        </Text>
        <Text style={styles.call}>
          Update now to enjoy the full Vantrel experience and stay ahead of the curve!
        </Text>
      </View>
      <View style={styles.buttons}>
        {!hardUpdate && <UIOutlineButton text="Cancel" containerStyle={button} onPress={onClose} />}
        <UIButton text="Update Now" containerStyle={button} onPress={openStore} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  /** Gives way where the texts need more room. */
  picture: { height: '40%', flexShrink: 1 },
  texts: { minHeight: '40%', paddingVertical: 12, paddingHorizontal: 24, justifyContent: 'center', gap: 12 },
  title: { ...Fonts.fontBold, ...Fonts.h3, color: Colors.labelColor, textAlign: 'center' },
  text: { ...Fonts.fontRegular, ...Fonts.sub2, color: Colors.iconColor, textAlign: 'center' },
  call: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.labelColor, textAlign: 'center' },
  buttons: { height: '20%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  button: { width: '45%', height: 50 },
  wideButton: { width: '90%', height: 50 },
});
