/*
 * Centres a dropdown at 95% width and tints its control.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  container: { width: '95%', alignSelf: 'center', marginVertical: 10 },
  control: { backgroundColor: '#fafafa' },
});
