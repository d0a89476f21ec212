import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { later } from '@/components/states/later';
import { Home } from '@/screens/discovery/home/Home';
import type { RouteName, RouteParams, ScreenProps } from '@/shell/routeParams';

/** When a route exists at all. */
export type Condition = 'always' | 'signedIn' | 'signedOut' | 'service' | 'notService';

type GetId<Params> = (route: { params?: Params }) => string | undefined;

interface Route<Screen = ComponentType<any>, Params = any> {
  component: Screen;
  exists: Condition;
  /** The tab bar stays while the route is on top. */
  tabBar?: boolean;
  options?: NativeStackNavigationOptions;
  /** Tells which car, order or thread a screen is about: another one opens on top, the same one is gone back to. */
  getId?: GetId<Params>;
}

/** Only the app's very first screen gives its component; the others come later. */
type Row<Name extends RouteName, Screen = ComponentType<ScreenProps<Name>>> = Partial<
  Route<Screen, RouteParams[Name]>
> &
  (
    | Pick<Route<Screen>, 'component'>
    | {
        /**
         * Loaded when the route is first opened, so the start stays small however many screens there are. A file that
         * exports the screen under its route's name is enough.
         */
        screen: () => Promise<Record<Name, Screen> | Screen>;
      }
  );

type NamesIn<Params> = Params extends object ? keyof Params : never;

/** By the first of these parameters that is given. */
const by =
  <Params,>(...names: NamesIn<Params>[]): GetId<Params> =>
  ({ params }) => {
    const values: Partial<Record<PropertyKey, unknown>> = { ...params };
    const given = names.find((name) => values[name]);
    return given && String(values[given]);
  };

const channelSettings = () =>
  import('@/screens/account/channelSettings/ChannelSettings').then((m) => m.ChannelSettings);

const buyingScreen = () => import('@/screens/offers/buyingScreen/BuyingScreen').then((m) => m.BuyingScreen);

const servicesHome = () => import('@/screens/services/services/Services').then((m) => m.Services);

/** An iPhone's swipe from the edge would take a signature, a turned picture or photos just taken for the way back. */
const noSwipe: NativeStackNavigationOptions = { gestureEnabled: false };

const clickAndScan = () => import('@/screens/sell/clickAndScan/ClickAndScan').then((m) => m.ClickAndScan);

const rows: { [Name in RouteName]: Row<Name> } = {
  AddCondtionsTab: {
    exists: 'notService',
    getId: by('carId'),
    screen: () => import('@/screens/auctions/addCondtionsTab/AddCondtionsTab'),
  },
  Auctions: { exists: 'signedIn', screen: () => import('@/screens/auctions/auctions/Auctions') },
  Bids: { exists: 'signedIn', screen: () => import('@/screens/offers/bids/Bids') },
  Browse: { tabBar: true, screen: () => import('@/screens/discovery/browse/Browse') },
  Buy: {
    options: noSwipe,
    getId: by('resumeId', 'carId'),
    screen: () => import('@/screens/orders/buy/Buy'),
  },
  BuyingScreen: { exists: 'notService', screen: buyingScreen },
  CallBackScreen: { screen: () => import('@/screens/value_added/help/CallBackScreen') },
  Camera: {
    options: noSwipe,
    screen: () => import('@/screens/sell/camera/CameraBox').then((m) => m.CameraBox),
  },
  Car: { getId: by('carId'), screen: () => import('@/screens/car_detail/car/Car') },
  CarBids: {
    exists: 'signedIn',
    getId: by('carId'),
    screen: () => import('@/screens/offers/carBids/CarBids'),
  },
  CarLoan: { getId: by('carId'), screen: () => import('@/screens/value_added/carLoan/CarLoan') },
  CarUpload: {
    getId: by('carId'),
    screen: () => import('@/screens/listing_wizard/carUpload/UploadCars').then((m) => m.UploadCars),
  },
  CertifiedScreen: {
    screen: () => import('@/screens/auctions/certifiedScreen/CertifiedList').then((m) => m.CertifiedList),
  },
  CertifierAuctionsScreen: {
    exists: 'notService',
    screen: () => import('@/screens/auctions/certifierAuctionsScreen/CertifierAuctionsScreen'),
  },
  CertifierScreen: {
    exists: 'notService',
    screen: () => import('@/screens/auctions/certifierScreen/Certifier').then((m) => m.Certifier),
  },
  'Change Password': {
    exists: 'signedIn',
    screen: () => import('@/screens/account/changePassword/ChangePassword').then((m) => m.ChangePassword),
  },
  ChatBox: { getId: by('id'), screen: () => import('@/screens/offers/chatBox/ChatBox') },
  ChooseDealer: {
    exists: 'notService',
    screen: () => import('@/screens/dealer_crm/chooseDealer/ChooseDealer'),
  },
  ClickAndScan: { screen: clickAndScan },
  ConditionsTabs: {
    exists: 'notService',
    getId: by('carId'),
    screen: () => import('@/screens/auctions/conditionsTabs/ConditionsTabs'),
  },
  Dashboard: { getId: by('dealerId'), screen: () => import('@/screens/dealer_crm/dashboard/Dashboard') },
  DealerDetails: {
    exists: 'signedIn',
    getId: by('email'),
    screen: () => import('@/screens/dealer_crm/dealerDetails/DealerDetails'),
  },
  DealerLeads: {
    exists: 'notService',
    getId: ({ params }) => `${params?.leadType || 'direct'} ${params?.dealerId}`,
    screen: () => import('@/screens/dealer_crm/dealerLeads/DealerLeads'),
  },
  DealerLeadsFollowUp: {
    exists: 'notService',
    getId: by('userId'),
    screen: () => import('@/screens/dealer_crm/dealerLeads/DealerLeads'),
  },
  DealerLeadsWhatsapp: {
    exists: 'notService',
    getId: by('userId'),
    screen: () => import('@/screens/dealer_crm/dealerLeads/DealerLeads'),
  },
  Dealers: { exists: 'signedIn', screen: () => import('@/screens/dealer_crm/dealers/Dealers') },
  DirectDeal: {
    options: noSwipe,
    getId: by('id'),
    screen: () => import('@/screens/orders/directDeal/DirectDealScreen').then((m) => m.DirectDealScreen),
  },
  Email: { exists: 'signedIn', tabBar: true, screen: channelSettings },
  EventDetails: { getId: by('id'), screen: () => import('@/screens/auctions/eventDetails/EventDetails') },
  Events: { screen: () => import('@/screens/auctions/events/Events') },
  Filter: { screen: () => import('@/screens/discovery/filter/Filter') },
  ForgotPass: {
    exists: 'signedOut',
    tabBar: true,
    screen: () => import('@/screens/account/loginEmail/LoginEmail').then((m) => m.LoginEmail),
  },
  Help: { screen: () => import('@/screens/value_added/help/Help') },
  History: {
    exists: 'signedIn',
    screen: () => import('@/screens/orders/history/HistoryScreen').then((m) => m.HistoryScreen),
  },
  Home: { tabBar: true, component: Home },
  Insurance: { screen: () => import('@/screens/value_added/insurance/Insurance') },
  InsuranceList: {
    exists: 'signedIn',
    screen: () => import('@/screens/value_added/insuranceList/InsuranceList'),
  },
  IPL: { screen: () => import('@/screens/value_added/ipl/IPL') },
  LeadDetails: { getId: by('id'), screen: () => import('@/screens/dealer_crm/leadDetails/LeadDetails') },
  Leads: { exists: 'signedIn', screen: () => import('@/screens/dealer_crm/leads/Leads') },
  LoanReport: { screen: () => import('@/screens/service_provider/loanReport/LoanReport') },
  LoansScreen: { screen: () => import('@/screens/service_provider/loansScreen/LoansScreen') },
  LoanSteps: { getId: by('carId'), screen: () => import('@/screens/value_added/loanSteps/LoanSteps') },
  Login: { exists: 'signedOut', tabBar: true, screen: () => import('@/screens/account/login/Login') },
  LoginEmail: {
    exists: 'signedOut',
    tabBar: true,
    screen: () => import('@/screens/account/loginEmail/LoginEmail'),
  },
  MapsDirection: {
    getId: ({ params }) => Object.values(params?.destinationsCords ?? {}).join(),
    screen: () => import('@/screens/value_added/mapsDirection/MapsDirection'),
  },
  MapsSearch: { screen: () => import('@/screens/discovery/mapsSearch/MapsSearch') },
  MapsSearchServices: {
    screen: () =>
      import('@/screens/services/mapsSearchServices/MapsServiceSearch').then((m) => m.MapsServiceSearch),
  },
  Menu: { exists: 'signedIn', tabBar: true, screen: () => import('@/screens/account/menu/Menu') },
  MyCars: { exists: 'signedIn', screen: () => import('@/screens/seller_inventory/myCars/MyCars') },
  MyServices: {
    exists: 'service',
    tabBar: true,
    screen: () => import('@/screens/service_provider/myServices/MyServices'),
  },
  MyVehicles: {
    exists: 'notService',
    tabBar: true,
    screen: () => import('@/screens/seller_inventory/myVehicles/MyVehicles'),
  },
  NewOrder: {
    options: noSwipe,
    getId: by('orderId'),
    screen: () => import('@/screens/orders/newOrder/NewOrder'),
  },
  Notes: {
    exists: 'notService',
    getId: ({ params }) => `${params?.leadType} ${params?.vin}`,
    screen: () => import('@/screens/dealer_crm/notes/Notes'),
  },
  Notifications: {
    exists: 'signedIn',
    screen: () => import('@/screens/account/notifications/Notifications'),
  },
  Offers: { exists: 'signedIn', screen: buyingScreen },
  OffersTab: {
    exists: 'notService',
    getId: ({ params }) => params?.item?.carId,
    screen: () => import('@/screens/offers/offersTab/OffersScreen').then((m) => m.OffersScreen),
  },
  Orders: { exists: 'signedIn', tabBar: true, screen: () => import('@/screens/orders/orders/Orders') },
  Payments: { exists: 'signedIn', screen: () => import('@/screens/payments/payments/Payments') },
  Profile: { exists: 'signedIn', screen: () => import('@/screens/account/profile/Profile') },
  Push: { exists: 'signedIn', screen: channelSettings },
  Reports: { exists: 'signedIn', screen: () => import('@/screens/seller_inventory/reports/Reports') },
  ResetPass: {
    exists: 'signedOut',
    tabBar: true,
    screen: () => import('@/screens/account/resetPass/ResetPass'),
  },
  RTO: { screen: () => import('@/screens/value_added/rto/RTO') },
  RTODetails: {
    getId: by('registrationNumber'),
    screen: () => import('@/screens/value_added/rtoDetails/RTODetails'),
  },
  Scan: { screen: () => import('@/screens/sell/scan/Scan') },
  ScanService: {
    exists: 'service',
    screen: () => import('@/screens/service_provider/scanService/ScanService'),
  },
  ScheduleDetails: {
    exists: 'signedIn',
    screen: () => import('@/screens/service_provider/scheduleDetails/ScheduleDetails'),
  },
  ScheduleScreen: {
    exists: 'notService',
    screen: () => import('@/screens/service_provider/scheduleScreen/ScheduleScreen'),
  },
  Search: { exists: 'signedIn', screen: () => import('@/screens/discovery/search/Search') },
  SearchScreen: { screen: () => import('@/screens/discovery/searchScreen/SearchScreen') },
  SelfieCamera: {
    exists: 'signedIn',
    screen: () => import('@/screens/verification/selfieCamera/SelfieCamera'),
  },
  Sell: { tabBar: true, screen: () => import('@/screens/sell/sell/SellScreen').then((m) => m.SellScreen) },
  Selling: { exists: 'notService', screen: () => import('@/screens/seller_inventory/selling/Selling') },
  Service: { exists: 'signedIn', tabBar: true, screen: servicesHome },
  ServiceChat: {
    getId: by('id'),
    screen: () => import('@/screens/service_provider/serviceChat/ServiceChat'),
  },
  ServiceDetails: {
    getId: by('id'),
    screen: () => import('@/screens/services/serviceDetails/ServiceDetails'),
  },
  ServiceOffersTab: {
    exists: 'service',
    getId: ({ params }) => params?.item?.id,
    screen: () =>
      import('@/screens/service_provider/serviceOffersTab/ServiceOffersScreen').then(
        (m) => m.ServiceOffersScreen,
      ),
  },
  ServiceOrder: {
    exists: 'signedIn',
    getId: by('orderId'),
    screen: () => import('@/screens/service_provider/serviceOrder/ServiceOrder'),
  },
  Services: { tabBar: true, screen: servicesHome },
  ServiceSearch: {
    screen: () =>
      import('@/screens/services/serviceSearch/ServiceSearchScreen').then((m) => m.ServiceSearchScreen),
  },
  ServicesList: {
    exists: 'service',
    tabBar: true,
    screen: () => import('@/screens/service_provider/servicesList/ServicesList'),
  },
  ServiceUpload: {
    getId: by('id'),
    screen: () =>
      import('@/screens/service_provider/serviceUpload/UploadServices').then((m) => m.UploadServices),
  },
  Signup: { exists: 'signedOut', tabBar: true, screen: () => import('@/screens/account/signup/Signup') },
  SlotDetails: { getId: by('invoiceId'), screen: () => import('@/screens/auctions/slotDetails/SlotDetails') },
  SMS: { exists: 'signedIn', tabBar: true, screen: channelSettings },
  TestDrive: { getId: by('carId'), screen: () => import('@/screens/value_added/testDrive/TestDrive') },
  TestDriveDetails: {
    getId: by('driveId'),
    screen: () => import('@/screens/value_added/testDriveDetails/TestDriveDetails'),
  },
  TestDriveList: {
    exists: 'notService',
    screen: () => import('@/screens/value_added/testDriveList/TestDriveList'),
  },
  TestDriveListScreen: {
    exists: 'notService',
    screen: () => import('@/screens/value_added/testDriveList/TestDriveList'),
  },
  TransportationImages: {
    exists: 'signedIn',
    options: noSwipe,
    getId: by('orderId'),
    screen: () => import('@/screens/service_provider/transportationImages/TransportationImages'),
  },
  UserOffers: {
    exists: 'notService',
    getId: by('email'),
    screen: () => import('@/screens/dealer_crm/userOffers/UserOffers'),
  },
  VerificationBuyer: {
    exists: 'signedIn',
    options: noSwipe,
    getId: by('orderId'),
    screen: () => import('@/screens/service_provider/verificationBuyer/VerificationBuyer'),
  },
  VerifyAadhaar: {
    options: noSwipe,
    screen: () =>
      import('@/screens/verification/verifyAadhaar/AadhaarCardScreen').then((m) => m.AadhaarCardScreen),
  },
  View360: {
    exists: 'signedIn',
    options: noSwipe,
    getId: by('vin'),
    screen: () => import('@/screens/car_detail/view360/View360'),
  },
  VinSearchAndUpload: { exists: 'signedIn', tabBar: true, screen: clickAndScan },
  Webview: {
    getId: by('url'),
    screen: () => import('@/screens/site/webview/WebViewRedirect').then((m) => m.WebViewRedirect),
  },
  WhatsappService: { screen: () => import('@/screens/value_added/whatsappService/WhatsappService') },
  Wishlist: {
    exists: 'signedIn',
    tabBar: true,
    screen: () => import('@/screens/account/wishlist/Wishlist'),
  },
};

const toRoute = (name: RouteName, row: Row<RouteName>): Route => ({
  exists: 'always',
  component:
    'screen' in row
      ? later(() => row.screen().then((found) => (typeof found === 'function' ? found : found[name])))
      : row.component,
  ...row,
});

export const routes = Object.fromEntries(
  (Object.keys(rows) as RouteName[]).map((name) => [name, toRoute(name, rows[name] as Row<RouteName>)]),
) as Record<RouteName, Route>;

/** True: the tab bar shows on this route. */
export const getTabHiddenRoutes = (name: string) => {
  const route = (routes as Partial<Record<string, Route>>)[name];
  return route === undefined || route.tabBar === true;
};
