import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CloseMark } from '../buttons/CloseMark';
import { styles } from './ModalBox.styles';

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
