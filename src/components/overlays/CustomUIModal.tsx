import { useEffect, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Animated, View, useWindowDimensions } from 'react-native';

import { nativeDriver } from '@/platform/nativeDriver';

import { Overlay } from './Overlay';
import { styles } from './CustomUIModal.styles';

export interface CustomUIModalHandle {
  /** Slides the card away, then calls `setModalVisible(false)`. */
  closeModal: () => void;
}

interface CustomUIModalProps {
  ref?: Ref<CustomUIModalHandle>;
  /** What screen readers call it. */
  'aria-label': string;
  modalVisible: boolean;
  setModalVisible: (visible: boolean) => void;
  RenderHeader?: ReactNode;
  /** Stretches the contents to the card's width. */
  dealWithOutBuy?: boolean;
  children: ReactNode;
}

const slide = (position: Animated.Value, toValue: number) =>
  Animated.timing(position, { toValue, duration: 300, useNativeDriver: nativeDriver });

/** A card that slides up from the bottom. Presses beside it do nothing. */
export function CustomUIModal({
  ref,
  'aria-label': name,
  modalVisible,
  setModalVisible,
  RenderHeader,
  dealWithOutBuy = false,
  children,
}: CustomUIModalProps) {
  const { width, height } = useWindowDimensions();
  /** From 0, below the screen, to 1, in place. */
  const [position] = useState(() => new Animated.Value(0));

  // Also when it's cut short, as by another screen.
  const closeModal = () => slide(position, 0).start(() => setModalVisible(false));

  useEffect(() => {
    if (modalVisible) slide(position, 1).start();
  }, [modalVisible, position]);
  useImperativeHandle(ref, () => ({ closeModal }));

  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Overlay aria-label={name} visible={modalVisible} onRequestClose={closeModal}>
      <View style={styles.backdrop}>
        <Animated.View
          style={[
            styles.card,
            { width: width * 0.9, borderRadius: width * 0.02, transform: [{ translateY }] },
            dealWithOutBuy && styles.stretched,
          ]}
        >
          {RenderHeader}
          {children}
        </Animated.View>
      </View>
    </Overlay>
  );
}
