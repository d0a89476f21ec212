import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler, Text } from 'react-native';

import { PageSheet } from './PageSheet';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

function Page() {
  const [full, setFull] = useState(false);
  return (
    <PageSheet aria-label="Services" low="50%" full={full} onFullChange={setFull}>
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

const restsAt = (height: number) =>
  waitFor(() => expect(screen.getByLabelText('Services')).toHaveStyle({ height }));

test('it is pulled over the page, comes back, and never closes', async () => {
  const back = jest.spyOn(BackHandler, 'addEventListener');
  render(<Page />);
  fireEvent(screen.getByLabelText('Services').parent!, 'layout', {
    nativeEvent: { layout: { height: 800 } },
  });
  await restsAt(400);

  drag('Show more', 400, 200);
  await restsAt(800);
  const [, goBack] = back.mock.lastCall!;
  act(() => expect(goBack({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true));
  await restsAt(400);

  drag('Show more', 400, 790);
  await restsAt(400);
  drag('Show more', 400, 401);
  await restsAt(800);
});
