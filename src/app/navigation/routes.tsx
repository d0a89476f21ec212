import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { lazy, type ComponentType } from 'react';

import { Home } from '@/screens/discovery/home/Home';
import type { RouteName } from '@/shell/routeParams';
import { Colors, Fonts } from '@/theme';

import { ComingScreen } from './ComingScreen';

/** When a route exists at all. */
export type Condition = 'always' | 'signedIn' | 'signedOut' | 'service' | 'notService';

/** Each screen takes the parameters of its own route, which the table can't tell apart. */
type ScreenComponent = ComponentType<any>;

interface Route {
  component: ScreenComponent;
  exists: Condition;
  /** The tab bar stays while the route is on top. */
  tabBar?: boolean;
  options?: NativeStackNavigationOptions;
}

/** Only the app's very first screen gives its component; the others come later. */
type Row = Partial<Route> & {
  /** Loaded when the route is first opened, so the start stays small however many screens there are. */
  screen?: () => Promise<ScreenComponent>;
};

const ownHeader: NativeStackNavigationOptions = { headerShown: true };
const plainHeader: NativeStackNavigationOptions = {
  headerShown: true,
  headerTitleAlign: 'center',
  headerTitleStyle: { ...Fonts.fontMedium, fontSize: 20, color: Colors.black },
  headerShadowVisible: true,
};

const channelSettings = () =>
  import('@/screens/account/channelSettings/ChannelSettings').then((m) => m.ChannelSettings);

const rows: Record<RouteName, Row> = {
  AddCondtionsTab: { exists: 'notService' },
  Auctions: { exists: 'signedIn' },
  Bids: { exists: 'signedIn' },
  Browse: { tabBar: true, screen: () => import('@/screens/discovery/browse/Browse').then((m) => m.Browse) },
  Buy: {},
  BuyingScreen: { exists: 'notService' },
  CallBackScreen: { options: { ...plainHeader, title: 'Request a callback' } },
  Camera: {},
  Car: {},
  CarBids: { exists: 'signedIn' },
  CarLoan: {},
  CarUpload: {},
  CertifiedScreen: {},
  CertifierAuctionsScreen: { exists: 'notService' },
  CertifierScreen: { exists: 'notService' },
  'Change Password': {
    exists: 'signedIn',
    screen: () => import('@/screens/account/changePassword/ChangePassword').then((m) => m.ChangePassword),
  },
  ChatBox: { options: ownHeader },
  ChooseDealer: { exists: 'notService' },
  ClickAndScan: {},
  ConditionsTabs: { exists: 'notService' },
  Dashboard: {},
  DealerDetails: { exists: 'signedIn' },
  DealerLeads: { exists: 'notService' },
  DealerLeadsFollowUp: { exists: 'notService' },
  DealerLeadsWhatsapp: { exists: 'notService' },
  Dealers: { exists: 'signedIn' },
  DirectDeal: {},
  Email: { exists: 'signedIn', tabBar: true, screen: channelSettings },
  EventDetails: {},
  Events: {},
  Filter: {},
  ForgotPass: {
    exists: 'signedOut',
    tabBar: true,
    screen: () => import('@/screens/account/loginEmail/LoginEmail').then((m) => m.LoginEmail),
  },
  Help: { options: plainHeader },
  History: { exists: 'signedIn' },
  Home: { tabBar: true, component: Home },
  Insurance: {},
  InsuranceList: { exists: 'notService' },
  IPL: {},
  LeadDetails: {},
  Leads: { exists: 'signedIn' },
  LoanReport: {},
  LoansScreen: {},
  LoanSteps: {},
  Login: {
    exists: 'signedOut',
    tabBar: true,
    screen: () => import('@/screens/account/login/Login').then((m) => m.Login),
  },
  LoginEmail: {
    exists: 'signedOut',
    tabBar: true,
    screen: () => import('@/screens/account/loginEmail/LoginEmail').then((m) => m.LoginEmail),
  },
  MapsDirection: {},
  MapsSearch: {},
  MapsSearchServices: {},
  Menu: {
    exists: 'signedIn',
    tabBar: true,
    screen: () => import('@/screens/account/menu/Menu').then((m) => m.Menu),
  },
  MyCars: { exists: 'signedIn' },
  MyServices: { exists: 'service', tabBar: true },
  MyVehicles: { exists: 'notService', tabBar: true },
  NewOrder: {},
  Notes: { exists: 'notService' },
  Notifications: {
    exists: 'signedIn',
    screen: () => import('@/screens/account/notifications/Notifications').then((m) => m.Notifications),
  },
  Offers: { exists: 'signedIn' },
  OffersTab: { exists: 'notService', options: ownHeader },
  Orders: { exists: 'signedIn', tabBar: true },
  Payments: {
    exists: 'signedIn',
    screen: () => import('@/screens/payments/payments/Payments').then((m) => m.Payments),
  },
  Profile: {
    exists: 'signedIn',
    screen: () => import('@/screens/account/profile/Profile').then((m) => m.Profile),
  },
  Push: { exists: 'signedIn', screen: channelSettings },
  Reports: { exists: 'signedIn' },
  ResetPass: {
    exists: 'signedOut',
    tabBar: true,
    screen: () => import('@/screens/account/resetPass/ResetPass').then((m) => m.ResetPass),
  },
  RTO: {},
  RTODetails: {},
  Scan: {},
  ScanService: { exists: 'service' },
  ScheduleDetails: { exists: 'signedIn' },
  ScheduleScreen: { exists: 'notService' },
  Search: { exists: 'signedIn' },
  SearchScreen: {
    screen: () => import('@/screens/discovery/searchScreen/SearchScreen').then((m) => m.SearchScreen),
  },
  SelfieCamera: {
    exists: 'signedIn',
    screen: () => import('@/screens/verification/selfieCamera/SelfieCamera').then((m) => m.SelfieCamera),
  },
  Sell: { tabBar: true },
  Selling: { exists: 'notService' },
  Service: { exists: 'signedIn' },
  ServiceChat: { options: ownHeader },
  ServiceDetails: {},
  ServiceOffersTab: { exists: 'service', options: ownHeader },
  ServiceOrder: { exists: 'signedIn' },
  Services: { tabBar: true },
  ServiceSearch: {},
  ServicesList: { exists: 'service', tabBar: true },
  ServiceUpload: {},
  Signup: {
    exists: 'signedOut',
    tabBar: true,
    screen: () => import('@/screens/account/signup/Signup').then((m) => m.Signup),
  },
  SlotDetails: {},
  SMS: { exists: 'signedIn', tabBar: true, screen: channelSettings },
  TestDrive: {},
  TestDriveDetails: {},
  TestDriveList: { exists: 'notService' },
  TestDriveListScreen: { exists: 'notService' },
  UserOffers: { exists: 'notService' },
  VerificationBuyer: { exists: 'signedIn' },
  VerifyAadhaar: {
    screen: () =>
      import('@/screens/verification/verifyAadhaar/VerifyAadhaar').then((m) => m.AadhaarCardScreen),
  },
  View360: { exists: 'signedIn', options: { gestureEnabled: false } },
  VinSearchAndUpload: { exists: 'signedIn', tabBar: true },
  Webview: {
    exists: 'signedIn',
    screen: () => import('@/screens/site/webview/Webview').then((m) => m.WebViewRedirect),
  },
  WhatsappService: {},
  Wishlist: {
    exists: 'signedIn',
    tabBar: true,
    screen: () => import('@/screens/account/wishlistScreen/WishlistScreen').then((m) => m.WishlistScreen),
  },
};

const toRoute = ({ screen, exists = 'always', options, ...row }: Row): Route => ({
  component: screen ? lazy(async () => ({ default: await screen() })) : ComingScreen,
  exists,
  // The stand-in draws a header of its own.
  options: screen && options,
  ...row,
});

export const routes = Object.fromEntries(
  Object.entries(rows).map(([name, row]) => [name, toRoute(row)]),
) as Record<RouteName, Route>;

/** True: the tab bar shows on this route. */
export const getTabHiddenRoutes = (name: string) => {
  const route = (routes as Partial<Record<string, Route>>)[name];
  return route === undefined || route.tabBar === true;
};
