import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler, Text } from 'react-native';

import { PageSheet } from './PageSheet';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const onHeight = jest.fn();

function Page() {
  const [full, setFull] = useState(false);
  return (
    <PageSheet aria-label="Services" low="50%" full={full} onFullChange={setFull} onHeight={onHeight}>
      <Text>Contents</Text>
    </PageSheet>
  );
}

const at = (pageY: number) => ({ nativeEvent: { pageY } });
function drag(name: string, from: number, to: number) {
  const handle = screen.getByRole('button', { name });
  fireEvent(handle, 'responderGrant', at(from));
  fireEvent(handle, 'responderMove', at(to));
  fireEvent(handle, 'responderRelease', at(to));
}

test('it is pulled over the page, comes back, and never closes', () => {
  const back = jest.spyOn(BackHandler, 'addEventListener');
  render(<Page />);
  fireEvent(screen.getByLabelText('Services').parent!, 'layout', {
    nativeEvent: { layout: { height: 800 } },
  });
  expect(onHeight).toHaveBeenLastCalledWith(400);

  drag('Show more', 400, 200);
  expect(onHeight).toHaveBeenLastCalledWith(800);
  const [, goBack] = back.mock.lastCall!;
  act(() => expect(goBack({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true));
  expect(onHeight).toHaveBeenLastCalledWith(400);

  drag('Show more', 400, 790);
  screen.getByRole('button', { name: 'Show more' });
  drag('Show more', 400, 401);
  expect(onHeight).toHaveBeenLastCalledWith(800);
  expect(onHeight).not.toHaveBeenCalledWith(0);
});
