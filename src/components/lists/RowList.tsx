import type { Ref } from 'react';
import { FlatList, type FlatListProps, type ListRenderItem, type ListRenderItemInfo } from 'react-native';

import { RowBoundary } from './RowBoundary';

interface RowListProps<Row> extends FlatListProps<Row> {
  ref?: Ref<FlatList<Row>>;
  renderItem: ListRenderItem<Row>;
}

interface DrawnProps<Row> {
  row: ListRenderItemInfo<Row>;
  draw: ListRenderItem<Row>;
}

/** A component, so that what fails in `draw` fails within the boundary. */
const Drawn = <Row,>({ row, draw }: DrawnProps<Row>) => draw(row);

/** React Native's list; here one odd record spoils one row, not all of them. */
export const RowList = <Row,>({ renderItem, ...list }: RowListProps<Row>) => (
  <FlatList
    {...list}
    renderItem={(row) => (
      <RowBoundary record={row.item}>
        <Drawn row={row} draw={renderItem} />
      </RowBoundary>
    )}
  />
);
