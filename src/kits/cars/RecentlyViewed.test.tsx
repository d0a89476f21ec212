import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/store';

import { saveToRecentlyViewed } from './cards/recentlyViewed';
import { RecentlyViewed } from './RecentlyViewed';

const car = (model: string, more = {}) => ({
  _id: model,
  _source: { year: 2020, make: 'Tata', model, price: 520000, bidsEnabled: false, ...more },
});
const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

async function open(first: 'Home' | 'Car') {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator initialRouteName={first}>
          <Stack.Screen name="Home">{() => <RecentlyViewed type="home" />}</Stack.Screen>
          <Stack.Screen name="Car">{() => <RecentlyViewed />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {}); // the list is read
}

test('shows what was opened in the meantime when the user comes back', async () => {
  await open('Home');
  expect(screen.queryByText('Recently Viewed')).toBeNull();

  await act(() => saveToRecentlyViewed(car('Nexon')));
  act(() => navigation.navigate('Car' as never));
  await act(() =>
    saveToRecentlyViewed(car('Himgiri Fearless', { bidsEnabled: true, bidsStartingPrice: '90000' })),
  );
  await act(async () => navigation.goBack());

  expect(screen.getAllByRole('link').map(({ props }) => props.accessibilityLabel)).toEqual([
    '2020 Tata Himgiri ...',
    '2020 Tata Nexon',
  ]);
  screen.getByText('₹90,000');
  screen.getByText('₹5.20 Lakh');
});

test.each([
  { on: 'Home' as const, then: ['Home', 'Car'] },
  { on: 'Car' as const, then: ['Car'] },
])('a car opened on $on leaves $then', async ({ on, then }) => {
  await saveToRecentlyViewed(car('Nexon'));
  await open(on);
  await act(async () => fireEvent.press(screen.getByRole('link', { name: '2020 Tata Nexon' })));
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(then);
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'Car', params: { carId: 'Nexon' } });
});
