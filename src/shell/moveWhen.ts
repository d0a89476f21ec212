import { store, type StoreState } from '@/store';

import { navigationRef, tabExists } from './navigation';

const place = () => navigationRef.getCurrentRoute()?.name;

/** The tabs that a user's role brings are drawn a little after the record has come. */
function hasTabsOfUser() {
  const role = store.getState().user.user?.role;
  return !role || tabExists(role === 'service' ? 'MyServicesStack' : 'MyVehiclesStack');
}

/** Moves the user as soon as the store says so. Whoever has gone elsewhere by then stays there. */
export function moveWhen(isTime: (state: StoreState) => boolean, move: () => void) {
  let from: string | undefined;
  let hasCome = false;
  const check = () => {
    if (!navigationRef.isReady()) return;
    from ??= place();
    if (!hasCome && place() !== from) return stop();
    // From now on the place changes by itself: a sign-in form gives way to the user's menu.
    hasCome ||= isTime(store.getState());
    if (!hasCome || !hasTabsOfUser()) return;
    stop();
    move();
  };
  const listeners = [
    store.subscribe(check),
    navigationRef.addListener('ready', check),
    navigationRef.addListener('state', check),
  ];
  const stop = () => listeners.forEach((stopListening) => stopListening());
  check();
  return stop;
}
