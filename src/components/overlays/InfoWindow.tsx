import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors, Texts } from '@/theme';

import { UIButton } from '../buttons/UIButton';
import { UIModal } from './UIModal';

interface InfoWindowProps {
  title: string;
  /** Stands behind the title. */
  mark?: ReactNode;
  onClose: () => void;
  children: ReactNode;
}

/** A window that tells something until it is closed. */
export const InfoWindow = ({ title, mark, onClose, children }: InfoWindowProps) => (
  <UIModal aria-label={title} visible disableBackTouch onRequestClose={onClose} containerStyle={styles.box}>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {mark}
    </View>
    {children}
    <UIButton text="Close" size="large" onPress={onClose} />
  </UIModal>
);

const styles = StyleSheet.create({
  box: { width: '90%', maxHeight: '75%', gap: 12, borderRadius: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 24 },
  title: { ...Texts.title, color: Colors.labelColor },
});
