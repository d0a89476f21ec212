import { focusOn } from './focusInside.web';

const APP = document.title;
/** A screen's heading may have to be loaded first. */
const PATIENCE = 10_000;

/** By the keys of screens: what had the focus when they were left. */
const places = new Map<string, Element>();
let shown: string | undefined;
let focused: Element | undefined;
document.addEventListener('focusin', ({ target }) => {
  if (target instanceof Element) focused = target;
});

const isOnView = (element: Element) => element.getClientRects().length > 0 && !element.closest('[inert]');

const findHeading = () =>
  [...document.querySelectorAll('#root h1, #root [role=heading]')].find(
    (heading) => isOnView(heading) && heading.textContent,
  );

let stopWaiting = () => {};

function whenHeaded(act: (heading: Element) => void) {
  const look = () => {
    const heading = findHeading();
    if (!heading) return;
    stopWaiting();
    act(heading);
  };
  const observer = new MutationObserver(look);
  const timer = setTimeout(() => stopWaiting(), PATIENCE);
  stopWaiting = () => {
    observer.disconnect();
    clearTimeout(timer);
  };
  observer.observe(document.getElementById('root')!, { childList: true, subtree: true });
  look();
}

function arrive(isFirst: boolean, key?: string, title?: string) {
  if (key !== shown) return;
  const isLost = () =>
    !isFirst && (!document.activeElement?.matches('body *') || !isOnView(document.activeElement));
  const before = key && places.get(key);
  if (before && isLost() && isOnView(before)) focusOn(before);

  document.title = title ? `${title} | ${APP}` : APP;
  if (title) return;
  whenHeaded((heading) => {
    document.title = `${heading.textContent} | ${APP}`;
    if (isLost()) focusOn(heading);
  });
}

/**
 * Tells that another screen is on view. The page is named after its heading, where keyboards and screen readers go on:
 * the focus went with the screen before. Back on a screen, they find themselves where they left it. A screen with a
 * `title` has no heading that stands for all of it, and begins at its top.
 */
export function showScreen(key?: string, title?: string) {
  stopWaiting();
  const isFirst = shown === undefined;
  if (shown && focused) places.set(shown, focused);
  shown = key;
  for (const [screen, place] of places) if (!place.isConnected) places.delete(screen);
  // Dialogs of the screen before are still closing.
  setTimeout(arrive, 0, isFirst, key, title);
}
