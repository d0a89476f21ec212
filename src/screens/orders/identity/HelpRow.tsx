import Ionicons from '@expo/vector-icons/Ionicons';
import { useState, type ReactNode } from 'react';
import { Pressable, Text } from 'react-native';

import { Colors } from '@/theme';

import { CustomToolTipForAbout } from './CustomToolTipForAbout';
import { styles } from './order.styles';

/** A question below a step of an order. A press opens the answer: words and links. */
export function HelpRow({ question, children }: { question: string; children: ReactNode }) {
  const [showAboutModal, setShowAboutModal] = useState(false);
  return (
    <>
      <Pressable
        role="button"
        aria-label={question}
        style={styles.help}
        onPress={() => setShowAboutModal(!showAboutModal)}
      >
        <Text style={styles.question}>{question}</Text>
        <Ionicons name="information-circle-outline" size={20} color={Colors.skyBlue} />
      </Pressable>
      <CustomToolTipForAbout showAboutModal={showAboutModal} setShowAboutModal={setShowAboutModal}>
        <Text style={styles.answer}>{children}</Text>
      </CustomToolTipForAbout>
    </>
  );
}
