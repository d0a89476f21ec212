import { StyleSheet, View } from 'react-native';

import { MinimalistLoader } from '../states/MinimalistLoader';
import { Overlay } from './Overlay';

interface WaitCoverProps {
  visible: boolean;
  /** What the user waits for. */
  label: string;
}

/** Keeps every touch from the page until a save or an upload has ended. */
export const WaitCover = ({ visible, label }: WaitCoverProps) => (
  <Overlay aria-label="Please wait" visible={visible} animationType="fade">
    <View style={styles.cover}>
      <MinimalistLoader label={label} />
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 120 },
});
