import { act, screen, waitFor } from '@testing-library/react-native';

import { useListing } from '@/kits/listing/frame/useListing';
import { loadCar, readCar } from '@/kits/listing/readCar';
import { useStore } from '@/store';
import { mergeUser, signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press, type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { ListingPreview } from './ListingPreview';

/** The seller's own, refused by the operator. */
const CAR = carId(10);
const { network } = useLocalServer();

function Host() {
  const { query, save } = useListing('car', CAR, loadCar);
  const user = useStore((state) => state.user.user);
  return query.data && user && <ListingPreview listing={query.data} user={user} save={save} />;
}

const changes = () => network.requests.filter((sent) => sent.startsWith('PATCH'));

test('a listing with a problem is submitted again, with what its seller says of it', async () => {
  await signIn('seller@example.com');
  // Profiles take numbers with a country code.
  mergeUser('seller@example.com', { number: '+91 9000000003' });
  renderScreen(Host);
  await findAndPress('Resubmit');
  type('Additional Info', '   ');
  type('Street Address', '14');
  await findAndPress('Next');
  expect(screen.getAllByText('Required Field')).toHaveLength(2);

  type('Additional Info', 'New tyres.\nOne owner.');
  type('Street Address', '14, Suchitra Main Road');
  type('City', 'Nowhere');
  type('Pin Code', '999999');
  await findAndPress('Next');
  expect(await screen.findByText('No Address Found')).toBeOnTheScreen();
  expect(changes()).toEqual([]);

  press('Current Address', 'checkbox');
  network.down = true;
  await findAndPress('Next');
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
  network.down = false;
  await findAndPress('Next');
  expect(await screen.findByText('Review in Progress')).toBeOnTheScreen();
  expect(screen.queryByText('Additional Info')).toBeNull();
  expect(changes()).toHaveLength(1);
  expect(await readCar(CAR)).toMatchObject({
    status: 'CAR_REVIEW_SUBMIT',
    additionalInfo: 'New tyres.\nOne owner.',
    locationData: { city: 'Hyderabad', state: 'TS' },
  });
});

test('what a seller has typed isn’t sent once they have signed out', async () => {
  await signIn('seller@example.com');
  renderScreen(Host);
  await findAndPress('Resubmit');
  type('Additional Info', 'New tyres.');
  press('Current Address', 'checkbox');
  const reach = global.fetch;
  global.fetch = async (...request) => {
    if (String(request[0]).includes('geocoding')) await signOut();
    return reach(...request);
  };
  await findAndPress('Next');
  await waitFor(() => expect(network.requests).toContainEqual(expect.stringContaining('geocoding')));
  await act(async () => {});
  expect(changes()).toEqual([]);
});
