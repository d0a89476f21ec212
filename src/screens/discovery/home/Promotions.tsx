import { Pressable, Text, useWindowDimensions, View } from 'react-native';

import { DotCarousel } from '@/components/media/DotCarousel';
import { Image } from '@/components/media/Image';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { useStore } from '@/store';

import { openCars } from './openCars';
import { promotions } from './promotionBanners';
import { styles } from './Promotions.styles';

export function Promotions({ type = 'home' }: { type?: 'home' | 'seller' }) {
  const { width } = useWindowDimensions();
  const ticketClaimed = useStore((state) => Boolean(state.user.user?.upiId));

  const open = ({ name, route, type: badges }: (typeof promotions)['home'][number]) => {
    logEvent('home_promotion_mobile_click', ScreenNames.HOME_PROMOTIONS, { media: name });
    if (route) navigate(route);
    else openCars({ badges });
  };

  return (
    <View style={styles.section}>
      <DotCarousel
        items={promotions[type]}
        width={width - 22}
        loops
        autoplay={3000}
        renderItem={(promotion) => (
          <Pressable
            role="button"
            aria-label={promotion.name}
            style={[styles.banner, type === 'seller' && styles.sellerBanner]}
            onPress={() => open(promotion)}
          >
            <Image
              source={promotion.url}
              style={styles.picture}
              contentFit={type === 'seller' ? 'contain' : promotion.name === 'IPL' ? 'fill' : 'cover'}
              priority="low"
              transition={200}
            />
            {promotion.name === 'IPL' && ticketClaimed && (
              <View style={styles.ribbon}>
                <Text style={styles.claimed}>Claimed</Text>
              </View>
            )}
          </Pressable>
        )}
      />
    </View>
  );
}
