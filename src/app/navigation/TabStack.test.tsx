import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ScreenStackItem } from 'react-native-screens';

import { navigate, navigationRef } from '@/shell/navigation';
import { store } from '@/store';

import { TabStack } from './TabStack';

/** Only how the screens are framed counts here. */
jest.mock('./routes', () => {
  const { routes } = jest.requireActual<typeof import('./routes')>('./routes');
  const Empty = () => null;
  const empty = Object.entries(routes).map(([name, route]) => [name, { ...route, component: Empty }]);
  return { routes: Object.fromEntries(empty) };
});

test('an iPhone leaves a page by a swipe from its edge only, and one to sign on not even so', async () => {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <TabStack first="Home" />
      </NavigationContainer>
    </Provider>,
  );
  const shown = () => screen.UNSAFE_getAllByType(ScreenStackItem).at(-1)!.props;
  await act(async () => navigate('Filter', {}));
  expect(shown()).toMatchObject({ fullScreenSwipeEnabled: false, gestureEnabled: undefined });
  await act(async () => navigate('Buy', { resumeId: '1' }));
  expect(shown()).toMatchObject({ fullScreenSwipeEnabled: false, gestureEnabled: false });
});
