import { Pressable, Text, View } from 'react-native';

import { Image } from '@/components/media/Image';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';

import { styles } from './BannerData.styles';
import type { Banner } from './banners';

/** One of the operator's other offers, between the cars. */
export function BannerData({ banner }: { banner: Banner }) {
  const { title, description, button, picture, target } = banner;
  const open = () => {
    navigate(target);
    logEvent('buy_banner_mobile_click', ScreenNames.HOME_BUY_SCREEN, { title });
  };
  return (
    <Pressable
      role="button"
      style={[styles.card, 'pictureRight' in banner && styles.pictureRight]}
      onPress={open}
    >
      <Image source={picture} style={styles.picture} contentFit="contain" />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{description}.</Text>
        <Text style={styles.button}>{button}</Text>
      </View>
    </Pressable>
  );
}
