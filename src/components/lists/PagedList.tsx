import type { ReactElement } from 'react';
import { StyleSheet, type FlatListProps } from 'react-native';

import { END_SPACE } from '../page/floating';
import { Loaded } from '../states/Loaded';
import { NextPage } from './NextPage';
import { PullToRefresh } from './PullToRefresh';
import { RowList } from './RowList';
import type { PagedRows } from './usePagedList';

interface PagedListProps<Row> extends Omit<FlatListProps<Row>, 'data' | 'renderItem'> {
  list: PagedRows<Row>;
  renderRow: (row: Row, index: number) => ReactElement;
  /** What an empty list says, or shows. */
  empty: string | ReactElement;
  /** With a text such as "Load More", a button asks for the next page in place of scrolling. */
  moreButton?: string;
}

export function PagedList<Row>(props: PagedListProps<Row>) {
  const { list, renderRow, empty, moreButton, contentContainerStyle, ...rest } = props;
  const hasRows = Boolean(list.data?.length);
  // A failed page waits for its button: the list's end would ask for it again and again.
  const loadsAtEnd = list.hasMore && !list.moreFailed && !moreButton;

  return (
    <RowList
      // Other rows begin at their top. And a list that was empty takes no notice of its end until it is scrolled,
      // which a short page can't be.
      key={hasRows ? list.shown : 'none'}
      onEndReachedThreshold={0.3}
      {...rest}
      contentContainerStyle={[styles.content, contentContainerStyle, !hasRows && styles.fill]}
      data={list.data}
      keyExtractor={(row) => String(list.idOf(row))}
      renderItem={({ item, index }) => renderRow(item, index)}
      refreshControl={<PullToRefresh onRefresh={list.refetch} />}
      onEndReached={loadsAtEnd ? list.loadMore : undefined}
      ListEmptyComponent={
        <Loaded query={list} empty={typeof empty === 'string' ? empty : undefined}>
          {() => (typeof empty === 'string' ? null : empty)}
        </Loaded>
      }
      ListFooterComponent={hasRows ? <NextPage list={list} button={moreButton} /> : undefined}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: END_SPACE },
  fill: { flexGrow: 1 },
});
