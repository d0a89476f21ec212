import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  item: { height: 250, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: 250, aspectRatio: 'auto', pointerEvents: 'none' },
  play: { position: 'absolute' },
  placeholder: { width: '100%', height: 220, aspectRatio: 'auto' },
});
