import { StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { Image } from '@/components/media/Image';
import { Colors, Fonts, Texts } from '@/theme';

import { openCarList } from './openCarList';

interface NothingYetProps {
  picture: ImageSourcePropType;
  title: string;
  text: string;
}

/** Stands in for a list that the user fills by shopping, and leads there. */
export const NothingYet = ({ picture, title, text }: NothingYetProps) => (
  <View style={styles.box}>
    <Image source={picture} style={styles.picture} />
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
    <UIButton
      text="Continue Shopping"
      type="secondary"
      size="large"
      containerStyle={styles.button}
      onPress={() => openCarList()}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  picture: { width: 120, height: 120 },
  title: { ...Texts.title, ...Fonts.fontBold, color: Colors.labelColor },
  text: { ...Texts.text, textAlign: 'center', color: Colors.lightText },
  button: { width: 220, marginTop: 8 },
});
