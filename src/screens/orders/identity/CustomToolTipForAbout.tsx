import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CloseMark } from '@/components/buttons/CloseMark';
import { Overlay } from '@/components/overlays/Overlay';
import { Colors, Shadows } from '@/theme';

interface CustomToolTipForAboutProps {
  showAboutModal: boolean;
  setShowAboutModal: (shown: boolean) => void;
  children: ReactNode;
}

/** A small box of information over the lower part of the page, which stays as bright as it is. */
export function CustomToolTipForAbout(props: CustomToolTipForAboutProps) {
  const { showAboutModal, setShowAboutModal, children } = props;
  const { width } = useWindowDimensions();
  const close = () => setShowAboutModal(!showAboutModal);
  return (
    <Overlay aria-label="About" visible={showAboutModal} animationType="fade" onRequestClose={close}>
      <View style={styles.place}>
        <View style={[styles.box, { width: width * 0.8, padding: width * 0.02, borderRadius: width * 0.01 }]}>
          <CloseMark size={20} style={styles.close} onPress={close} />
          {children}
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, top: '35%', alignItems: 'center', justifyContent: 'center' },
  box: { backgroundColor: Colors.darkPurple, ...Shadows.dialog },
  close: { alignSelf: 'flex-end' },
});
