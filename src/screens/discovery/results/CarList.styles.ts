import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  // The floating map button must not cover the last card.
  content: { flexGrow: 1, paddingBottom: 80 },
});
