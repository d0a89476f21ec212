import { act, screen, waitFor } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/shell/navigation';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press, type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { SellScreen } from './SellScreen';

jest.mock('@/shell/navigation', () => ({ ...jest.requireActual('@/shell/navigation'), navigate: jest.fn() }));

const { network, answer } = useLocalServer();
beforeEach(async () => {
  jest.clearAllMocks();
  await signIn('seller@example.com');
});
afterEach(() => signOut());

const choice = async (list: string, name: string) => {
  press(list, 'combobox');
  await findAndPress(name, 'radio');
};

async function chooseByHand() {
  renderScreen(SellScreen);
  type('Vehicle number', 'MH12AB1234');
  press('Search');
  await screen.findByText('Select Brand');
  await choice('Year', '2019');
  await choice('Brand', 'Honda');
  await choice('Model', 'Cirrus');
}

it('starts one listing for two quick presses, and opens it', async () => {
  renderScreen(SellScreen);
  type('Vehicle number', 'TS09AB1234');
  press('Search');
  await screen.findByText('2020 Hyundai Velora SX');
  press(/^Make sure/, 'checkbox');
  press('Upload');
  press('Upload');
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));
  expect(navigate).toHaveBeenCalledWith('CarUpload', { carId: expect.any(String) });
  expect(network.requests.filter((request) => request === 'POST car/vin')).toHaveLength(1);
});

it('leaves a seller alone who has gone on before the listing was there', async () => {
  renderScreen(SellScreen, {}, 'Beneath');
  type('Vehicle number', 'TS09AB1234');
  press('Search');
  await findAndPress(/^Make sure/, 'checkbox');
  press('Upload');
  act(() => navigationRef.goBack());
  await screen.findByText('Vehicle Upload Initiated');
  expect(navigate).not.toHaveBeenCalled();
});

it('shows the vehicle as it was chosen, also when the check of its number fails', async () => {
  await chooseByHand();
  await answer('GET car/find', 500, { error: 'Out of order' });
  press('Search');
  await screen.findByText('Out of order');
  expect(screen.getByText('2019 Honda Cirrus')).toBeTruthy();
});

it('asks anew for a list that could not be had when it is opened', async () => {
  renderScreen(SellScreen);
  type('Vehicle number', 'MH12AB1234');
  await answer('POST inventory/makes', 500, {});
  press('Search');
  await screen.findByText('Select Brand');
  await waitFor(() => expect(network.requests).toContain('POST inventory/makes'));
  await choice('Brand', 'Honda');
  expect(screen.getByText('Honda')).toBeTruthy();
});
