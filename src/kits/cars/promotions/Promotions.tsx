import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { DotCarousel } from '@/components/media/DotCarousel';
import { Image } from '@/components/media/Image';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { openCarList } from '@/shell/openCarList';
import { useStore } from '@/store';
import { Colors, Fonts } from '@/theme';

import { promotions } from './promotionBanners';

export function Promotions({ type = 'home' }: { type?: 'home' | 'seller' }) {
  const { width } = useWindowDimensions();
  const ticketClaimed = useStore((state) => Boolean(state.user.user?.upiId));

  const open = ({ name, route, type }: (typeof promotions)['home'][number]) => {
    logEvent('home_promotion_mobile_click', ScreenNames.HOME_PROMOTIONS, { media: name });
    if (route) navigate(route);
    else openCarList(type && { badges: type });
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
            style={[
              styles.banner,
              type === 'seller' && [
                styles.sellerBanner,
                { backgroundColor: promotion.ground ?? Colors.transparent },
              ],
            ]}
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

const styles = StyleSheet.create({
  section: { alignItems: 'center' },
  // A picture with words in it: a narrow phone shows it smaller, not cut off at the sides.
  banner: {
    width: '100%',
    aspectRatio: 368 / 200,
    maxHeight: 200,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.lightPurple,
  },
  sellerBanner: { aspectRatio: 'auto', height: 150 },
  picture: { flex: 1 },
  // As wide as the banner is high, so that it runs from top to bottom once it is turned.
  ribbon: {
    position: 'absolute',
    top: 86,
    right: -86,
    width: 200,
    height: 28,
    justifyContent: 'center',
    backgroundColor: Colors.green,
    transform: [{ rotate: '270deg' }],
  },
  claimed: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.white, textAlign: 'center' },
});
