import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';

import { LIVE_CHAT_URL, WEB_APP_URL } from '@/config';

import type { RouteName, RouteParams, TabName } from './routeParams';

/** Moves the user from code that is no screen. Until the navigator is ready, every call is dropped. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export function navigateDispatch(action: NavigationAction) {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

type Params<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** Opens a route; a stack that already holds it goes back to it. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
  navigateDispatch(CommonActions.navigate(name, params, { pop: true }));
}

export function navigateReset(state: PartialState<NavigationState>) {
  navigateDispatch(CommonActions.reset(state));
}

/** To the outermost navigator: the name "Browse" also stands for a tab and for a screen, which would take the action. */
function dispatchToRoot(action: NavigationAction) {
  navigateDispatch({ ...action, target: navigationRef.getRootState()?.key });
}

export const openTab = (tab: TabName) => dispatchToRoot(CommonActions.navigate('Browse', { screen: tab }));

/** Opens one of the side drawer's own screens, which take the place of the tabs, in its stack of the same name. */
export const openFullScreen = <Name extends RouteName>(name: Name, ...[params]: Params<Name>) =>
  dispatchToRoot(CommonActions.navigate(name, { screen: name, params, pop: true }));

/** Opens a screen in a tab, with the tab's first screen beneath it. */
export function openInTab<Name extends RouteName>(tab: TabName, name: Name, ...[params]: Params<Name>) {
  if (!tabExists(tab)) return;
  const inTab = { screen: name, params, initial: false, pop: true };
  dispatchToRoot(CommonActions.navigate('Browse', { screen: tab, params: inTab }));
}

export type Screen = { [Name in RouteName]: { name: Name; params?: RouteParams[Name] } }[RouteName];

/** Gives a tab exactly these screens, the last one on top. The other tabs start anew. */
export function resetTab(tab: TabName, ...screens: Screen[]) {
  if (!tabExists(tab)) return;
  const stack = { index: screens.length - 1, routes: screens };
  const state = { routes: [{ name: 'Browse', state: { routes: [{ name: tab, state: stack }] } }] };
  dispatchToRoot(CommonActions.reset(state));
}

/** The last but one tab comes and goes with the user and the role. */
export function tabExists(tab: TabName) {
  if (!navigationRef.isReady()) return false;
  const tabs = navigationRef.getRootState()?.routes.find(({ name }) => name === 'Browse')?.state;
  return tabs?.routeNames?.includes(tab) ?? false;
}

/** Shows a page of the operator's site inside the app. */
export const openWebPage = (path: string, title: string) =>
  navigate('Webview', { url: WEB_APP_URL + path, title });

export const openLiveChat = () => navigate('Webview', { url: LIVE_CHAT_URL, title: 'Chat' });

/**
 * Asks for sign-in on top of the current screen, which the user is back on afterwards. The menu's tab has a "Login" at its
 * foot: going back to that one would close the screen.
 */
export const askSignIn = () => navigateDispatch(CommonActions.navigate('Login', { onBack: true }));
