/*
 * Lets short content fill the view, with room beneath for a button.
 */
import { StyleSheet } from 'react-native';

import { END_SPACE_WITH_BUTTON } from '@/components/page/floating';

export const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: END_SPACE_WITH_BUTTON },
});
