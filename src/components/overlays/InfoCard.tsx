import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { Colors, Fonts } from '@/theme';

import { CloseMark } from '../buttons/CloseMark';
import { CustomUIModal, type CustomUIModalHandle } from './CustomUIModal';

interface InfoCardProps {
  title: string;
  /** Stands right of the title. */
  mark?: ReactNode;
  isShown: boolean;
  setIsShown: (shown: boolean) => void;
  /** `InfoLine`s. */
  children: ReactNode;
}

/** A card of facts that slides up over the page, such as how to reach somebody. */
export function InfoCard({ title, mark, isShown, setIsShown, children }: InfoCardProps) {
  const card = useRef<CustomUIModalHandle>(null);
  return (
    <CustomUIModal
      ref={card}
      aria-label={title}
      modalVisible={isShown}
      setModalVisible={setIsShown}
      dealWithOutBuy
    >
      <View style={styles.card}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {mark}
          <CloseMark size={26} style={styles.close} onPress={() => card.current?.closeModal()} />
        </View>
        {children}
      </View>
    </CustomUIModal>
  );
}

interface InfoLineProps {
  icon?: ComponentProps<typeof Ionicons>['name'];
  /** In place of the icon. */
  mark?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  children: ReactNode;
}

export const InfoLine = ({ icon, mark, textStyle, children }: InfoLineProps) => (
  <View style={styles.line}>
    {icon ? <Ionicons name={icon} size={20} color={Colors.labelColor} /> : mark}
    <Text style={[styles.text, textStyle]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 16, backgroundColor: Colors.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 12 },
  title: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.labelColor },
  close: { marginLeft: 'auto' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 38 },
  text: { ...Fonts.fontMedium, ...Fonts.sub, flex: 1, color: Colors.darkText },
});
