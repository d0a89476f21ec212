import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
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

type State = NavigationState | PartialState<NavigationState>;

/** What a route of the side drawer, or a tab, has in it. Most have nothing while they aren't on view. */
const inside = (...path: string[]) =>
  path.reduce<State | undefined>((state, name) => {
    const routes: State['routes'] = state?.routes ?? [];
    return routes.find((route) => route.name === name)?.state;
  }, navigationRef.getRootState());

/** The screens that lie upon one another where the user is, the lowest first. */
export function stackOnView() {
  let state: State | undefined = navigationRef.getRootState();
  let routes: State['routes'] = [];
  while (state) {
    routes = state.routes;
    state = routes[state.index ?? routes.length - 1]?.state;
  }
  return routes;
}

/**
 * Shows a page of the side drawer, or a tab, after `action`. Its stack has to get that itself, for it asks about what
 * isn't saved; one that isn't there yet begins as `start` says.
 */
function moveIn([page, tab]: [page: string, tab?: string], action: NavigationAction, start: object) {
  const stack = tab ? inside(page, tab) : inside(page);
  if (stack) navigateDispatch({ ...action, target: stack.key });
  const params = stack ? undefined : start;
  dispatchToRoot(CommonActions.navigate(page, tab ? { screen: tab, params } : params));
}

/** Opens one of the side drawer's own screens, which take the place of the tabs, in its stack of the same name. */
export const openFullScreen = <Name extends RouteName>(name: Name, ...[params]: Params<Name>) =>
  moveIn([name], CommonActions.navigate(name, params, { pop: true }), { screen: name, params });

/** Opens a screen in a tab, with the tab's first screen beneath it. */
export function openInTab<Name extends RouteName>(tab: TabName, name: Name, ...[params]: Params<Name>) {
  if (!tabExists(tab)) return;
  const action = CommonActions.navigate(name, params, { pop: true });
  moveIn(['Browse', tab], action, { screen: name, params, initial: false });
}

export type Screen = { [Name in RouteName]: { name: Name; params?: RouteParams[Name] } }[RouteName];

/** Gives a tab exactly these screens, the last one on top. */
export function resetTab(tab: TabName, ...screens: Screen[]) {
  if (!tabExists(tab)) return;
  const state = { index: screens.length - 1, routes: screens };
  // The tab bar goes by `screen` until the new stack has moved.
  moveIn(['Browse', tab], CommonActions.reset(state), { state, screen: screens.at(-1)?.name });
}

/** The same for those who have done what they came for: nothing leads them back to it. */
export function finishIn(tab: TabName, ...screens: Screen[]) {
  navigateDispatch(StackActions.popToTop());
  resetTab(tab, ...screens);
}

/** For another user, or none: what the tabs show may still be the last one's. */
export const startOver = (tab: TabName) =>
  dispatchToRoot(CommonActions.reset({ routes: [{ name: 'Browse', state: { routes: [{ name: tab }] } }] }));

/** The last but one tab comes and goes with the user and the role. */
export function tabExists(tab: TabName) {
  if (!navigationRef.isReady()) return false;
  return inside('Browse')?.routeNames?.includes(tab) ?? false;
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
