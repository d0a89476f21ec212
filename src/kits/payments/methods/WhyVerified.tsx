import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { ModalBox } from '@/components/overlays/ModalBox';
import { InfoText } from '@/components/page/InfoText';
import { Colors, Fonts } from '@/theme';

/** Answers in a box that lies over the panel around it; `inline`, for a panel too low to hold it, below the question. */
export function WhyVerified({ inline = false }) {
  const [explained, setExplained] = useState(false);
  return (
    <>
      <View style={styles.question}>
        <TextLink style={styles.link} onPress={() => setExplained(true)}>
          Why do I need to be verified?
        </TextLink>
        <Ionicons name="information-circle-outline" size={18} color={Colors.blue} />
      </View>
      <ModalBox
        isVerificationModal={!inline}
        modalVisible={explained}
        setModalVisible={setExplained}
        text={<InfoText about="identity" />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  question: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  link: { ...Fonts.fontMedium, ...Fonts.sub2 },
});
