import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme';

import { CloseMark } from '../buttons/CloseMark';

interface ModalBoxProps {
  modalVisible: boolean;
  setModalVisible: (visible: boolean) => void;
  text?: ReactNode;
  /** Shows `textCreditCard` in place of `text`. */
  cardStatus?: boolean;
  textCreditCard?: ReactNode;
  setCardText?: (shown: boolean) => void;
  isVerificationModal?: boolean;
  isBankModal?: boolean;
  isInfoModal?: boolean;
}

/** A small box of information that lies over the page until it is closed. */
export function ModalBox({
  modalVisible,
  setModalVisible,
  text,
  cardStatus = false,
  textCreditCard,
  setCardText,
  isVerificationModal,
  isBankModal,
  isInfoModal,
}: ModalBoxProps) {
  if (!modalVisible) return null;
  const place =
    (isVerificationModal && styles.verification) ||
    (isBankModal && styles.bank) ||
    (cardStatus && styles.card) ||
    (isInfoModal && styles.info);
  return (
    <View style={[styles.box, place]}>
      {cardStatus ? textCreditCard : text}
      <CloseMark
        style={styles.close}
        onPress={() => {
          setModalVisible(false);
          if (cardStatus) setCardText?.(false);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '90%',
    alignSelf: 'center',
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: Colors.labelColor,
    borderRadius: 5,
    backgroundColor: Colors.darkPurple,
    zIndex: 1000,
  },
  verification: { position: 'absolute', bottom: '20%', left: 20 },
  bank: { position: 'absolute', top: 120, left: 20 },
  card: { position: 'absolute', top: 100, left: 20 },
  info: { position: 'absolute', top: 50, left: 30 },
  close: { position: 'absolute', top: 2, right: 3 },
});
