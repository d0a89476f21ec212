import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { Colors } from '@/theme';

import { BackButton } from '../buttons/BackButton';
import { Notice } from './Notice';
import { UILoader } from './UILoader';

interface OpeningPageProps {
  failed: boolean;
  readAgain: () => void;
}

/** Stands in for the page of a listing that is still being read, or couldn't be. */
export function OpeningPage({ failed, readAgain }: OpeningPageProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.fill}>
        {failed ? (
          <Notice text={SOMETHING_WENT_WRONG} button="Try again" onPress={readAgain} />
        ) : (
          <UILoader />
        )}
      </View>
      <BackButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  fill: { flex: 1 },
});
