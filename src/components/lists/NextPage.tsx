import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Colors } from '@/theme';

import { UIButton } from '../buttons/UIButton';
import type { PagedRows } from './usePagedList';

interface NextPageProps {
  list: Pick<PagedRows<unknown>, 'hasMore' | 'loadingMore' | 'moreFailed'> & { loadMore: () => unknown };
  button?: string;
}

/** The foot of a paged list: as high in every state, or the list would take a failure for new rows. */
export function NextPage({ list: { hasMore, loadingMore, moreFailed, loadMore }, button }: NextPageProps) {
  if (!hasMore) return null;
  const text = moreFailed ? 'Try again' : button;
  return (
    <View style={styles.foot}>
      {text ? (
        <UIButton text={text} onPress={loadMore} loading={loadingMore} containerStyle={styles.button} />
      ) : (
        loadingMore && <ActivityIndicator color={Colors.primary_Color} accessibilityLabel="Loading more" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { height: 64, alignItems: 'center', justifyContent: 'center' },
  button: { width: 160 },
});
