import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

import { backSteps } from './backSteps';
import type { BackAction } from './useBackAction';

/**
 * Makes the browser's Back the app's. The page's history holds one entry for each step back that the app can take,
 * whichever way the user came, so that every press of Back is one step and only the last one leaves the app. Addresses
 * stay out of it: links are read in one place only.
 */
let navigator: NavigationContainerRef<ParamListBase> | undefined;

/** What lies over the screens and takes Back first, the uppermost at the end. */
const actions: BackAction[] = [];

type Entry = { step?: number } | null;
const stepOf = (entry: Entry) => entry?.step ?? 0;

/** The entries of ours beneath the current one. */
let step = 0;
/** The history is on its way to where we have sent it. */
let travelling = false;
/** By step: what Back has left, for the browser's Forward. */
let places: ReturnType<NavigationContainerRef<ParamListBase>['getRootState']>[] = [];

const steps = () => backSteps(navigator?.getRootState()) + actions.length;

function travel(by: number) {
  travelling = true;
  step += by;
  window.history.go(by);
}

function fit() {
  if (!navigator || travelling) return;
  const wanted = steps();
  if (wanted < step) return travel(wanted - step);
  if (wanted > step) places = [];
  while (step < wanted) window.history.pushState({ step: ++step }, '');
}

/** What closes and what opens at one press is counted together. */
const fitSoon = () => void setTimeout(fit);

function goBack() {
  if (actions.toReversed().some((action) => action())) return true;
  if (!navigator?.canGoBack()) return false;
  navigator.goBack();
  return true;
}

function onPopState({ state }: PopStateEvent) {
  const before = step;
  step = stepOf(state as Entry);
  if (travelling) {
    travelling = false;
    return fitSoon();
  }
  if (step > before) {
    const place = places[step];
    if (place) navigator?.resetRoot(place);
    return fitSoon();
  }

  const place = navigator?.getRootState();
  if (!goBack()) return window.history.back();
  if (place) places[before] = place;
  // Something may still be closing, or may have refused to go.
  const missing = Math.min(steps(), before) - step;
  if (missing > 0) travel(missing);
  else fitSoon();
}

export function followNavigator(followed: NavigationContainerRef<ParamListBase>) {
  navigator = followed;
  // Read as late as this: a journey that was under way when the page was reloaded still ends after that.
  step = stepOf(window.history.state);
  followed.addListener('state', fitSoon);
  window.addEventListener('popstate', onPopState);
  // A link that was followed mustn't be followed again when the page is reloaded. Browsers take their time over this.
  if (location.href !== `${location.origin}/`) window.history.replaceState(window.history.state, '', '/');
  fit();
}

/** Returns what takes the action away again. */
export function addBackAction(action: BackAction) {
  actions.push(action);
  fitSoon();
  return () => {
    actions.splice(actions.indexOf(action), 1);
    fitSoon();
  };
}
