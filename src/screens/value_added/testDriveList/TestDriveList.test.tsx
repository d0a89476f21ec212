import { waitFor } from '@testing-library/react-native';

import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { TestDriveListScreen } from './TestDriveList';

const { network, answer } = useLocalServer();
afterEach(() => signOut());

test('a page of drives whose cars are gone is not the last one', async () => {
  await signIn();
  const gone = [1, 2, 3, 4, 5].map((no) => ({ _id: `d${no}`, _source: { scheduled: 1 } }));
  await answer('GET testDrive', 200, gone);
  renderScreen(TestDriveListScreen);
  await waitFor(() => expect(network.requests).toContainEqual(expect.stringContaining('from=5')));
});
