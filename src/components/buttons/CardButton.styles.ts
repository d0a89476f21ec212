import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  button: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  whatsapp: { backgroundColor: '#25D366' },
});
