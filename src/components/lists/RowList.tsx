import type { Ref } from 'react';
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

interface PlaceProps<Row> extends ListRenderItemInfo<Row> {
  draw: ListRenderItem<Row>;
  inStrip: boolean;
}

/**
 * Whenever it's scrolled a bit, a list asks for all its rows anew, with another record around the same values. Taken one
 * by one, they leave the row as it's drawn.
 */
function Place<Row>({ item, index, separators, draw, inStrip }: PlaceProps<Row>) {
  const row = (
    <RowBoundary record={item}>
      <Drawn row={{ item, index, separators }} draw={draw} />
    </RowBoundary>
  );
  return inStrip ? <View ref={inertOffView}>{row}</View> : row;
}

/**
 * React Native's list; here one odd record spoils one row, not all of them. Of a sideways list, the keyboard reaches
 * what is on view; the arrow keys move it.
 */
export function RowList<Row>({ renderItem, ...list }: RowListProps<Row>) {
  return (
    <FlatList
      // On phones, the first tap after typing would only put the keyboard away: in a row's own dialog, too.
      keyboardShouldPersistTaps="handled"
      // Unless told, a strip draws ten times its width ahead: all its cards, with their pictures.
      {...(list.horizontal && { tabIndex: 0, role: 'group', windowSize: 5 })}
      {...list}
      renderItem={(row) => <Place {...row} draw={renderItem} inStrip={Boolean(list.horizontal)} />}
    />
  );
}
