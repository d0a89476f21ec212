import type { ReactNode, Ref } from 'react';
import {
  FlatList,
  View,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
} from 'react-native';

import { inertOffView } from '@/platform/inert';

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

const InStrip = ({ children }: { children: ReactNode }) => <View ref={inertOffView}>{children}</View>;
const InList = ({ children }: { children: ReactNode }) => children;

/**
 * React Native's list; here one odd record spoils one row, not all of them. Of a sideways list, the keyboard reaches
 * what is on view; the arrow keys move it.
 */
export function RowList<Row>({ renderItem, ...list }: RowListProps<Row>) {
  const Place = list.horizontal ? InStrip : InList;
  return (
    <FlatList
      // On phones, the first tap after typing would only put the keyboard away: in a row's own dialog, too.
      keyboardShouldPersistTaps="handled"
      {...(list.horizontal && { tabIndex: 0, role: 'group' })}
      {...list}
      renderItem={(row) => (
        <Place>
          <RowBoundary record={row.item}>
            <Drawn row={row} draw={renderItem} />
          </RowBoundary>
        </Place>
      )}
    />
  );
}
