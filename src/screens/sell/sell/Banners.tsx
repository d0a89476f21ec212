import { Pressable, View } from 'react-native';

import { DotCarousel } from '@/components/media/DotCarousel';
import { Image } from '@/components/media/Image';
import { S3_URL } from '@/config';
import { logEvent, ScreenNames } from '@/shell/analytics';

import { styles } from './SellScreen.styles';

const banners = [
  { file: 'banner_one.jpg', label: 'List your vehicle using WhatsApp', opensWhatsapp: true },
  { file: 'banner_two.jpg', label: 'Sell your vehicle', opensWhatsapp: false },
];

export const Banners = ({ openWhatsapp }: { openWhatsapp: () => void }) => (
  <View style={styles.banners}>
    <DotCarousel
      items={banners}
      loops
      autoplay={3000}
      renderItem={({ file, label, opensWhatsapp }) => (
        <Pressable
          role={opensWhatsapp ? 'button' : 'img'}
          aria-label={label}
          style={styles.banner}
          onPress={() => {
            if (opensWhatsapp) openWhatsapp();
            logEvent('sell_banner_mobile_click', ScreenNames.SELL_HOME);
          }}
        >
          <Image source={`${S3_URL}assets/sell/${file}`} style={styles.picture} contentFit="cover" />
        </Pressable>
      )}
    />
  </View>
);
