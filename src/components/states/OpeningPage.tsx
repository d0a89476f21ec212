import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/theme';

import { BackButton } from '../buttons/BackButton';
import { Failed } from './Failed';
import { UILoader } from './UILoader';

interface OpeningPageProps {
  /** What has come in place of the listing. */
  failure: unknown;
  readAgain: () => void;
}

/** Stands in for the page of a listing that is still being read, or couldn't be. */
export function OpeningPage({ failure, readAgain }: OpeningPageProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.fill}>
        {failure ? <Failed error={failure} onRetry={readAgain} /> : <UILoader />}
      </View>
      <BackButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  fill: { flex: 1 },
});
