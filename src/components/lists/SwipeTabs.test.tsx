import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Overlay } from '../overlays/Overlay';
import { SwipeTabs } from './SwipeTabs';

const at = (pageX: number) => ({ nativeEvent: { pageX, pageY: 0, touches: [{ pageX, pageY: 0 }] } });

test('a swipe turns the tabs, but not one in a dialog that lies over them', () => {
  const onChange = jest.fn();
  render(
    <SwipeTabs options={[{ value: 'first' }, { value: 'second' }]} value="first" onChange={onChange}>
      <Text>Row</Text>
      <Overlay aria-label="Dialog">
        <Text>Note</Text>
      </Overlay>
    </SwipeTabs>,
  );
  const row = screen.getByText('Row');
  const isTaken = (pageX: number) => fireEvent(row, 'moveShouldSetResponderCapture', at(pageX)) as unknown;

  fireEvent(row, 'touchStart', at(200));
  expect(isTaken(190)).toBe(false);
  expect(isTaken(100)).toBe(true);
  fireEvent(row, 'responderGrant', at(100));
  fireEvent(row, 'responderRelease', at(90));
  fireEvent(row, 'touchEnd', at(90));
  expect(onChange).toHaveBeenCalledWith('second');

  // A phone hands it on to what the dialog is written in, unless it's kept.
  const stopPropagation = jest.fn();
  fireEvent(screen.getByText('Note'), 'touchStart', { ...at(200), stopPropagation });
  expect(stopPropagation).toHaveBeenCalled();
  expect(isTaken(100)).toBe(false);
});
