import { act, screen, waitFor } from '@testing-library/react-native';

import { store } from '@/store';
import { toggleAuctionEvent } from '@/store/ui';
import { useLocalServer } from '@/testing/localServer';
import { renderScreen } from '@/testing/renderScreen';

import { eventId } from '../../../../server/seeds/ids';
import { EventDetails } from './EventDetails';

const { network } = useLocalServer();

test('a visit counts once, however often the event is read', async () => {
  renderScreen(EventDetails, { id: eventId(1) });
  const read = `GET events/single?id=${eventId(1)}`;
  const reads = () => network.requests.filter((request) => request.startsWith(read));
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  act(() => void store.dispatch(toggleAuctionEvent()));
  await waitFor(() => expect(reads()).toHaveLength(2));
  expect(reads()).toEqual([`${read}&type=views`, read]);
});
