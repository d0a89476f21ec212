import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { HOME_AUCTIONS, HOME_INSURANCE, HOME_LOANS, HOME_RTO, HOME_SELL, HOME_SERVICES } from '@/assets';
import { Image } from '@/components/media/Image';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';

import { styles } from './BannerData.styles';

const banners = [
  {
    title: 'Need Loan?',
    description: 'Get a loan offer in 2 mins',
    button: 'Know More',
    picture: HOME_LOANS,
    target: 'CarLoan',
  },
  {
    title: 'Auction Events',
    description: 'See Exclusive Car Auctions',
    button: 'Check Events',
    picture: HOME_AUCTIONS,
    target: 'Events',
    pictureRight: true,
  },
  {
    title: 'Need Instant Money?',
    description: 'Sell your car at best prices',
    button: 'Know More',
    picture: HOME_SELL,
    target: 'Sell',
  },
  {
    title: 'Need Insurance?',
    description: 'Get tailored down insurance',
    button: 'Know More',
    picture: HOME_INSURANCE,
    target: 'Insurance',
  },
  {
    title: 'RTO Check',
    description: 'Check Vehicle History',
    button: 'Get Info',
    picture: HOME_RTO,
    target: 'RTO',
  },
  {
    title: 'Looking for Car Service?',
    description: 'Find services near you',
    button: 'Look Here!',
    picture: HOME_SERVICES,
    target: 'Services',
  },
] as const;

/** One of the operator's other offers, between the cars. */
export function BannerData() {
  const [banner] = useState(() => banners[Math.floor(Math.random() * banners.length)] ?? banners[0]);
  const { title, description, button, picture, target } = banner;
  const open = () => {
    navigate(target);
    logEvent('buy_banner_mobile_click', ScreenNames.HOME_BUY_SCREEN, { title });
  };
  return (
    <Pressable
      role="button"
      aria-label={`${title} ${button}`}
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
