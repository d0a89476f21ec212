import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { UIButton, type UIButtonProps } from '@/components/buttons/UIButton';
import { Colors, Fonts, Texts } from '@/theme';

interface MethodBoxProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  title: string;
  /** Opens the explanation of this way to pay. */
  onInfo?: () => void;
  note?: string;
  button?: ReactNode;
  children?: ReactNode;
}

const infoIcon = <Ionicons name="information-circle-outline" size={20} color={Colors.skyBlue} />;

/** One way to pay: its name, the button that adds one, and below what has been added. */
export const MethodBox = ({ icon, title, onInfo, note, button, children }: MethodBoxProps) => (
  <View style={styles.box}>
    <View style={styles.top}>
      <Ionicons name={icon} size={22} color={Colors.primary_Color} />
      <Text style={styles.title}>{title}</Text>
      {onInfo ? (
        <Pressable role="button" aria-label={`About ${title}`} hitSlop={12} onPress={onInfo}>
          {infoIcon}
        </Pressable>
      ) : (
        infoIcon
      )}
      <Text style={styles.note}>{note}</Text>
      {button}
    </View>
    {children}
  </View>
);

export const AddButton = ({ containerStyle, textStyle, ...button }: UIButtonProps) => (
  <UIButton
    containerStyle={[styles.button, containerStyle]}
    textStyle={[styles.buttonText, textStyle]}
    {...button}
  />
);

const styles = StyleSheet.create({
  box: { gap: 12, padding: 12, borderRadius: 12, backgroundColor: Colors.lightBackground },
  top: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 40 },
  title: { ...Texts.heading, flexShrink: 1, color: Colors.darkText },
  note: { ...Fonts.fontRegular, fontSize: 12, flex: 1, color: Colors.lightText },
  button: { width: 'auto', height: 40, borderRadius: 8 },
  buttonText: { ...Fonts.sub2, paddingHorizontal: 4 },
});
