import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { SellerProfile } from '@/api/records';
import { mediaUrl } from '@/api/uploads';
import { NO_USER_IMAGE, UNVERIFIED_ICON, VERIFIED_ICON } from '@/assets';
import { Image } from '@/components/media/Image';
import { Colors, Fonts, Shadows, Texts } from '@/theme';
import { personName } from '@/utils/names';

/** How much of the seller's own text shows at first. */
const SHORT = 200;

function sellerName(seller: SellerProfile) {
  if (!seller.firstName && seller.role === 'dealer' && seller.dealerName) return seller.dealerName;
  return personName(seller);
}

interface SellerInfoProps {
  sellerInfo?: SellerProfile;
  /** The seller's own words about the car. */
  addtionalInfo?: string;
}

export function SellerInfo({ sellerInfo = {}, addtionalInfo = '' }: SellerInfoProps) {
  const { image, verified } = sellerInfo;
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        Seller&apos;s Information
      </Text>
      <View style={[styles.card, styles.seller]}>
        <Image
          source={image ? mediaUrl(image) : NO_USER_IMAGE}
          placeholder={NO_USER_IMAGE}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text style={styles.name}>{sellerName(sellerInfo)}</Text>
          <View style={styles.check}>
            <Image
              source={verified ? VERIFIED_ICON : UNVERIFIED_ICON}
              tintColor={verified ? Colors.yellowDark : Colors.red}
              style={styles.mark}
            />
            <Text style={styles.text}>{verified ? 'Verified Seller' : 'Unverified Seller'}</Text>
          </View>
        </View>
      </View>
      {addtionalInfo !== '' && <Description text={addtionalInfo} />}
    </View>
  );
}

function Description({ text }: { text: string }) {
  const [whole, setWhole] = useState(false);
  const isLong = text.length > SHORT;
  return (
    <View style={styles.card}>
      <Text style={styles.about}>
        This description is written by the seller to include any information about the vehicle that isn’t
        provided by the manufacturer or disclosed in the condition section above.
      </Text>
      <Text style={styles.text}>{isLong && !whole ? `${text.slice(0, SHORT)}...` : text}</Text>
      {isLong && (
        <Pressable role="button" hitSlop={10} style={styles.more} onPress={() => setWhole(!whole)}>
          <Text style={styles.moreText}>{whole ? 'Read Less' : 'Read More'}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16 },
  title: { ...Texts.title, ...Fonts.fontBold, color: Colors.labelColor },
  card: { gap: 10, padding: 16, borderRadius: 12, backgroundColor: Colors.white, ...Shadows.card },
  seller: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  picture: { width: 60, height: 60, borderRadius: 30 },
  texts: { flex: 1, gap: 4 },
  name: { ...Texts.heading, color: Colors.darkText },
  check: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  mark: { width: 18, height: 18 },

  about: { ...Texts.note, ...Fonts.fontBold, color: Colors.darkText },
  text: { ...Texts.note, color: Colors.lightText },
  more: { alignSelf: 'flex-end' },
  moreText: { ...Texts.note, ...Fonts.fontBold, color: Colors.labelColor },
});
