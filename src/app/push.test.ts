import * as push from '@/platform/push';
import { store } from '@/store';
import { logOut, setUser } from '@/store/user';

import { startNotifications } from './push';

test('a push is shown and read anew, but not for somebody who has signed out', () => {
  const show = jest.spyOn(push, 'showNotification').mockResolvedValue();
  const start = jest.spyOn(push, 'startPush').mockResolvedValue();
  startNotifications();
  const [receive] = start.mock.calls[0]!;
  const offer = { foreground: true, userInteraction: false, title: 'New offer', data: { type: 'Offer' } };

  store.dispatch(logOut());
  receive(offer);
  expect(show).not.toHaveBeenCalled();

  store.dispatch(setUser({ email: 'seller@example.com' }));
  receive(offer);
  expect(show).toHaveBeenCalledWith(offer);
  // It is in the drawer's list too.
  expect(store.getState().notification.loading).toBe(true);
});
