/* eslint-disable no-restricted-syntax -- the tests of these headings know the phones' name of the role */
import { Text, View } from 'react-native';

import {
  CERTIFIED_CAR_IMAGE,
  DIRECT_OWNER_IMAGE,
  FEATURED_CAR_IMAGE,
  PARTNER_IMAGE,
  POPULAR_CAR_IMAGE,
  VERIFIED_USER_IMAGE,
} from '@/assets';
import { CloseMark } from '@/components/buttons/CloseMark';
import { Image } from '@/components/media/Image';
import { S3_URL } from '@/config';
import { Colors } from '@/theme';

import { styles } from './BadgeInfo.styles';
import type { BadgeTopic } from './badges';
import { badgeTexts, certifiedText } from './badgeTexts';

const pictures: Record<BadgeTopic, number> = {
  partner: PARTNER_IMAGE,
  verified: VERIFIED_USER_IMAGE,
  direct: DIRECT_OWNER_IMAGE,
  Featured: FEATURED_CAR_IMAGE,
  Popular: POPULAR_CAR_IMAGE,
  certified: CERTIFIED_CAR_IMAGE,
};

interface BadgeInfoProps {
  topic: BadgeTopic | '';
  onClose: () => void;
}

export function BadgeInfo({ topic, onClose }: BadgeInfoProps) {
  return (
    <View style={styles.page}>
      <Image
        source={topic ? pictures[topic] : `${S3_URL}assets/sell/banner_three.jpg`}
        style={styles.picture}
        contentFit="cover"
      />
      <CloseMark size={22} color={Colors.white} style={styles.close} onPress={onClose} />
      <View style={styles.text}>
        {topic === 'certified' ? <Certified /> : topic && <Section topic={topic} />}
      </View>
    </View>
  );
}

function Section({ topic }: { topic: Exclude<BadgeTopic, 'certified'> }) {
  const { title, points } = badgeTexts[topic];
  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {points.map(([heading, text]) => (
        <View key={heading}>
          <Text style={styles.heading}>{heading}</Text>
          <Text style={styles.paragraph}>- {text}</Text>
        </View>
      ))}
    </>
  );
}

function Certified() {
  const { title, sections, end } = certifiedText;
  return (
    <>
      <Text accessibilityRole="header" style={styles.certifiedTitle}>
        {title}
      </Text>
      {sections.map(({ heading, text, points = [] }) => (
        <View key={heading}>
          <Text style={styles.certifiedHeading}>{heading}</Text>
          {text && <Text style={styles.certifiedParagraph}>{text}</Text>}
          {points.map(([point, explanation]) => (
            <View key={point}>
              <Text style={styles.certifiedPoint}>{point}</Text>
              <Text style={styles.certifiedParagraph}>{explanation}</Text>
            </View>
          ))}
        </View>
      ))}
      <Text style={styles.certifiedParagraph}>{end}</Text>
    </>
  );
}
