import { Text, View } from 'react-native';

import { SELL_DETAILS, SELL_GO_LIVE, SELL_SIGN_UP } from '@/assets';
import { Image } from '@/components/media/Image';

import { styles } from './SellScreen.styles';

const steps = [
  {
    picture: SELL_SIGN_UP,
    title: 'Sign Up Easily',
    line: "Create your account, agree to the terms, and you're in.",
  },
  {
    picture: SELL_DETAILS,
    title: 'Detail Your Car',
    line: "Share your car's specifics and upload photos for buyers to see.",
  },
  {
    picture: SELL_GO_LIVE,
    title: 'Set & Go Live',
    line: 'Choose the price, review your details, and publish your listing.Now watch offers come in for your car!',
  },
];

export const ListingSteps = () => (
  <View style={styles.steps}>
    <Text role="heading" style={styles.title}>
      How to list your car on Vantrel
    </Text>
    {steps.map(({ picture, title, line }, index) => (
      <View key={title} style={styles.step}>
        <Image source={picture} style={styles.stepPicture} contentFit="cover" />
        <View style={styles.stepBelow}>
          <View style={styles.number}>
            <Text style={styles.numberText}>{index + 1}</Text>
          </View>
          <View style={styles.stepTexts}>
            <Text style={styles.stepTitle}>{title}</Text>
            <Text style={styles.stepLine}>{line}</Text>
          </View>
        </View>
      </View>
    ))}
  </View>
);
