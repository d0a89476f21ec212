import { StyleSheet } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

export const styles = StyleSheet.create({
  page: { paddingBottom: 100 },
  picture: { width: '100%', height: 200, backgroundColor: Colors.lightBackground },
  close: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  text: { padding: 16 },

  title: { ...Texts.heading, color: Colors.black },
  heading: { ...Texts.text, ...Fonts.fontSemiBold, marginTop: 14, color: Colors.darkText },
  paragraph: { ...Texts.text, marginTop: 4, color: Colors.lightText },

  certifiedTitle: { ...Texts.title, ...Fonts.fontBold, color: Colors.iconColor },
  certifiedHeading: { ...Texts.heading, marginTop: 20, color: '#444444' },
  certifiedPoint: { ...Texts.text, ...Fonts.fontSemiBold, marginTop: 12, color: '#555555' },
  certifiedParagraph: {
    ...Fonts.fontMedium,
    ...Fonts.sub2,
    lineHeight: 24,
    marginTop: 4,
    color: '#666666',
  },
});
