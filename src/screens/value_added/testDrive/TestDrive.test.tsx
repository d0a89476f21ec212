import { screen, waitFor } from '@testing-library/react-native';

import { store } from '@/store';
import { paymentStarted } from '@/store/purchases';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress as press, findAndType as type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';
import * as toasts from '@/utils/toasts';

import { carId } from '../../../../server/seeds/ids';
import { TestDrive } from './TestDrive';

jest.mock('@/kits/listing/location/AddressBox', () => {
  const { Button } = jest.requireActual('react-native');
  const typedOver = { data: { formatted_address: 'Here' }, text: 'There' };
  return {
    AddressBox: ({ setcurrentAddress }: { setcurrentAddress: (address: typeof typedOver) => void }) => (
      <Button title="Type" onPress={() => setcurrentAddress(typedOver)} />
    ),
  };
});
const { answer } = useLocalServer();
afterEach(() => signOut());

const told = jest.spyOn(toasts, 'errorToast').mockImplementation();
beforeEach(() => told.mockClear());

const booked = 'Test Drive Already Scheduled !';
test.each([
  ['whose answer gets lost is there', 504, true, booked, 0],
  ['that never arrives can be sent again', 504, false, 'Confirm', 1],
  ['that is refused isn’t told as done, though there is one', 400, true, booked, 1],
])('a drive %s', async (_, status, after, text, failures) => {
  await signIn();
  renderScreen(TestDrive, { carId: carId(3), scheduledDate: '04/03/2099', scheduledTime: '10:30' });
  await press('Car Location', 'radio');
  await answer('POST testDrive', status, {}, 1, after);
  await press('Confirm');
  await screen.findByText(text);
  expect(told).toHaveBeenCalledTimes(failures);
});

test('whoever has typed over the place on the map is told to pick one', async () => {
  await signIn();
  renderScreen(TestDrive, { carId: carId(3) });
  await press('Type');
  await type('Flat / House Mo / Floor / Building', '12');
  await type('Area / Sector / Locality', 'Lake View');
  await press('Confirm');
  expect(told).toHaveBeenCalledWith('Please pick correct location');
  expect(screen.queryByText('Select Date & Time')).toBeNull();
});

test('a drive at the car’s place isn’t taken for the one at home that was left unpaid', async () => {
  await signIn();
  renderScreen(TestDrive, { carId: carId(3), scheduledDate: '04/03/2099', scheduledTime: '10:30' });
  store.dispatch(paymentStarted({ type: 'test_drive', carId: carId(3) }));
  await press('Car Location', 'radio');
  await press('Confirm');
  await waitFor(() => expect(store.getState().purchases.payments).toEqual([]));
});
