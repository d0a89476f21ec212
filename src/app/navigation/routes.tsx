import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { later } from '@/components/states/later';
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
  /** Tells which car, order or thread a screen is about: another one opens on top, the same one is gone back to. */
  getId?: (route: { params?: any }) => string | undefined;
}

/** Only the app's very first screen gives its component; the others come later. */
type Row = Partial<Route> & {
  /** Loaded when the route is first opened, so the start stays small however many screens there are. */
  screen?: () => Promise<ScreenComponent>;
};

const plainHeader: NativeStackNavigationOptions = {
  headerShown: true,
  headerTitleAlign: 'center',
  headerTitleStyle: { ...Fonts.fontMedium, fontSize: 20, color: Colors.black },
  headerShadowVisible: true,
};

/** By the first of these parameters that is given. */
const by =
  (...names: string[]): Route['getId'] =>
  ({ params = {} }) => {
    const given = names.find((name) => params[name]);
    return given && String(params[given]);
  };

const channelSettings = () =>
  import('@/screens/account/channelSettings/ChannelSettings').then((m) => m.ChannelSettings);

const buyingScreen = () => import('@/screens/offers/buyingScreen/BuyingScreen').then((m) => m.BuyingScreen);

const servicesHome = () => import('@/screens/services/home/ServicesHome').then((m) => m.ServicesHome);

const clickAndScan = () => import('@/screens/sell/clickAndScan/ClickAndScan').then((m) => m.ClickAndScan);

const dealerLeads = () => import('@/screens/dealer_crm/dealerLeads/DealerLeads');

const rows: Record<RouteName, Row> = {
  AddCondtionsTab: {
    exists: 'notService',
    getId: by('carId'),
    screen: () => import('@/screens/auctions/addCondtionsTab/AddCondtionsTab').then((m) => m.AddCondtionsTab),
  },
  Auctions: {
    exists: 'signedIn',
    screen: () => import('@/screens/auctions/auctions/Auctions').then((m) => m.Auctions),
  },
  Bids: { exists: 'signedIn', screen: () => import('@/screens/offers/bids/Bids').then((m) => m.Bids) },
  Browse: { tabBar: true, screen: () => import('@/screens/discovery/browse/Browse').then((m) => m.Browse) },
  Buy: {
    getId: by('resumeId', 'carId'),
    screen: () => import('@/screens/orders/buy/Buy').then((m) => m.Buy),
  },
  BuyingScreen: { exists: 'notService', screen: buyingScreen },
  CallBackScreen: {
    options: { ...plainHeader, title: 'Request a callback' },
    screen: () => import('@/screens/value_added/help/CallBackScreen').then((m) => m.CallBackScreen),
  },
  Camera: { screen: () => import('@/screens/sell/camera/Camera').then((m) => m.CameraBox) },
  Car: {
    getId: by('carId'),
    screen: () => import('@/screens/car_detail/car/Car').then((m) => m.Car),
  },
  CarBids: {
    exists: 'signedIn',
    getId: by('carId'),
    screen: () => import('@/screens/offers/carBids/CarBids').then((m) => m.CarBids),
  },
  CarLoan: {
    getId: by('carId'),
    screen: () => import('@/screens/value_added/carLoan/CarLoan').then((m) => m.CarLoan),
  },
  CarUpload: {
    getId: by('carId'),
    screen: () => import('@/screens/listing_wizard/carUpload/CarUpload').then((m) => m.UploadCars),
  },
  CertifiedScreen: {
    screen: () => import('@/screens/auctions/certifiedScreen/CertifiedScreen').then((m) => m.CertifiedList),
  },
  CertifierAuctionsScreen: {
    exists: 'notService',
    screen: () =>
      import('@/screens/auctions/certifierAuctions/CertifierAuctions').then((m) => m.CertifierAuctionsScreen),
  },
  CertifierScreen: {
    exists: 'notService',
    screen: () => import('@/screens/auctions/certifierScreen/CertifierScreen').then((m) => m.Certifier),
  },
  'Change Password': {
    exists: 'signedIn',
    screen: () => import('@/screens/account/changePassword/ChangePassword').then((m) => m.ChangePassword),
  },
  ChatBox: {
    getId: by('id'),
    screen: () => import('@/screens/offers/chatBox/ChatBox').then((m) => m.ChatBox),
  },
  ChooseDealer: {
    exists: 'notService',
    screen: () => import('@/screens/dealer_crm/chooseDealer/ChooseDealer').then((m) => m.ChooseDealer),
  },
  ClickAndScan: { screen: clickAndScan },
  ConditionsTabs: {
    exists: 'notService',
    getId: by('carId'),
    screen: () => import('@/screens/auctions/conditionsTabs/ConditionsTabs').then((m) => m.ConditionsTabs),
  },
  Dashboard: {
    getId: by('dealerId'),
    screen: () => import('@/screens/dealer_crm/dashboard/Dashboard').then((m) => m.Dashboard),
  },
  DealerDetails: {
    exists: 'signedIn',
    getId: by('email'),
    screen: () => import('@/screens/dealer_crm/dealerDetails/DealerDetails').then((m) => m.DealerDetails),
  },
  DealerLeads: {
    exists: 'notService',
    getId: ({ params }) => `${params?.leadType || 'direct'} ${params?.dealerId}`,
    screen: () => dealerLeads().then((m) => m.DealerLeads),
  },
  DealerLeadsFollowUp: {
    exists: 'notService',
    getId: by('userId'),
    screen: () => dealerLeads().then((m) => m.DealerLeadsFollowUp),
  },
  DealerLeadsWhatsapp: {
    exists: 'notService',
    getId: by('userId'),
    screen: () => dealerLeads().then((m) => m.DealerLeadsWhatsapp),
  },
  Dealers: {
    exists: 'signedIn',
    screen: () => import('@/screens/dealer_crm/dealers/Dealers').then((m) => m.Dealers),
  },
  DirectDeal: {
    getId: by('id'),
    screen: () =>
      import('@/screens/orders/directDealScreen/DirectDealScreen').then((m) => m.DirectDealScreen),
  },
  Email: { exists: 'signedIn', tabBar: true, screen: channelSettings },
  EventDetails: {
    getId: by('id'),
    screen: () => import('@/screens/auctions/eventDetails/EventDetails').then((m) => m.EventDetails),
  },
  Events: { screen: () => import('@/screens/auctions/events/Events').then((m) => m.Events) },
  Filter: { screen: () => import('@/screens/discovery/filter/Filter').then((m) => m.Filter) },
  ForgotPass: {
    exists: 'signedOut',
    tabBar: true,
    screen: () => import('@/screens/account/loginEmail/LoginEmail').then((m) => m.LoginEmail),
  },
  Help: { options: plainHeader, screen: () => import('@/screens/value_added/help/Help').then((m) => m.Help) },
  History: {
    exists: 'signedIn',
    screen: () => import('@/screens/orders/historyScreen/HistoryScreen').then((m) => m.HistoryScreen),
  },
  Home: { tabBar: true, component: Home },
  Insurance: { screen: () => import('@/screens/value_added/insurance/Insurance').then((m) => m.Insurance) },
  InsuranceList: {
    exists: 'signedIn',
    screen: () => import('@/screens/value_added/insuranceList/InsuranceList').then((m) => m.InsuranceList),
  },
  IPL: { screen: () => import('@/screens/value_added/ipl/IPL').then((m) => m.IPL) },
  LeadDetails: {
    getId: by('id'),
    screen: () => import('@/screens/dealer_crm/leadDetails/LeadDetails').then((m) => m.LeadDetails),
  },
  Leads: {
    exists: 'signedIn',
    screen: () => import('@/screens/dealer_crm/vehicleLead/Leads').then((m) => m.Leads),
  },
  LoanReport: {
    screen: () => import('@/screens/service_provider/loanReport/LoanReport').then((m) => m.LoanReport),
  },
  LoansScreen: {
    screen: () => import('@/screens/service_provider/loansScreen/LoansScreen').then((m) => m.LoansScreen),
  },
  LoanSteps: {
    getId: by('carId'),
    screen: () => import('@/screens/value_added/loanSteps/LoanSteps').then((m) => m.LoanSteps),
  },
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
  MapsDirection: {
    getId: ({ params }) => Object.values(params?.destinationsCords ?? {}).join(),
    screen: () => import('@/screens/value_added/mapsDirection/MapsDirection').then((m) => m.MapsDirection),
  },
  MapsSearch: {
    screen: () => import('@/screens/discovery/mapsSearch/MapsSearch').then((m) => m.MapsSearch),
  },
  MapsSearchServices: {
    screen: () =>
      import('@/screens/services/mapsServiceSearch/MapsServiceSearch').then((m) => m.MapsServiceSearch),
  },
  Menu: {
    exists: 'signedIn',
    tabBar: true,
    screen: () => import('@/screens/account/menu/Menu').then((m) => m.Menu),
  },
  MyCars: {
    exists: 'signedIn',
    screen: () => import('@/screens/seller_inventory/myCars/MyCars').then((m) => m.MyCars),
  },
  MyServices: {
    exists: 'service',
    tabBar: true,
    screen: () => import('@/screens/service_provider/myServices/MyServices').then((m) => m.MyServices),
  },
  MyVehicles: {
    exists: 'notService',
    tabBar: true,
    screen: () => import('@/screens/seller_inventory/myVehicles/MyVehicles').then((m) => m.MyVehicles),
  },
  NewOrder: {
    getId: by('orderId'),
    screen: () => import('@/screens/orders/newOrder/NewOrder').then((m) => m.NewOrder),
  },
  Notes: {
    exists: 'notService',
    getId: ({ params }) => `${params?.leadType} ${params?.vin}`,
    screen: () => import('@/screens/dealer_crm/notes/Notes').then((m) => m.Notes),
  },
  Notifications: {
    exists: 'signedIn',
    screen: () => import('@/screens/account/notifications/Notifications').then((m) => m.Notifications),
  },
  Offers: { exists: 'signedIn', screen: buyingScreen },
  OffersTab: {
    exists: 'notService',
    getId: ({ params }) => params?.item?.carId,
    screen: () => import('@/screens/offers/offersTab/OffersTab').then((m) => m.OffersScreen),
  },
  Orders: {
    exists: 'signedIn',
    tabBar: true,
    screen: () => import('@/screens/orders/orders/Orders').then((m) => m.Orders),
  },
  Payments: {
    exists: 'signedIn',
    screen: () => import('@/screens/payments/payments/Payments').then((m) => m.Payments),
  },
  Profile: {
    exists: 'signedIn',
    screen: () => import('@/screens/account/profile/Profile').then((m) => m.Profile),
  },
  Push: { exists: 'signedIn', screen: channelSettings },
  Reports: {
    exists: 'signedIn',
    screen: () => import('@/screens/seller_inventory/reports/Reports').then((m) => m.Reports),
  },
  ResetPass: {
    exists: 'signedOut',
    tabBar: true,
    screen: () => import('@/screens/account/resetPass/ResetPass').then((m) => m.ResetPass),
  },
  RTO: { screen: () => import('@/screens/value_added/rto/RTO').then((m) => m.RTO) },
  RTODetails: {
    getId: by('registrationNumber'),
    screen: () => import('@/screens/value_added/rtoDetails/RTODetails').then((m) => m.RTODetails),
  },
  Scan: { screen: () => import('@/screens/sell/scan/Scan').then((m) => m.Scan) },
  ScanService: {
    exists: 'service',
    screen: () => import('@/screens/service_provider/scanService/ScanService').then((m) => m.ScanService),
  },
  ScheduleDetails: {
    exists: 'signedIn',
    screen: () =>
      import('@/screens/service_provider/scheduleDetails/ScheduleDetails').then((m) => m.ScheduleDetails),
  },
  ScheduleScreen: {
    exists: 'notService',
    screen: () =>
      import('@/screens/service_provider/scheduleScreen/ScheduleScreen').then((m) => m.ScheduleScreen),
  },
  Search: {
    exists: 'signedIn',
    screen: () => import('@/screens/discovery/search/Search').then((m) => m.Search),
  },
  SearchScreen: {
    screen: () => import('@/screens/discovery/searchScreen/SearchScreen').then((m) => m.SearchScreen),
  },
  SelfieCamera: {
    exists: 'signedIn',
    screen: () => import('@/screens/verification/selfieCamera/SelfieCamera').then((m) => m.SelfieCamera),
  },
  Sell: { tabBar: true, screen: () => import('@/screens/sell/sell/Sell').then((m) => m.SellScreen) },
  Selling: {
    exists: 'notService',
    screen: () => import('@/screens/seller_inventory/selling/Selling').then((m) => m.Selling),
  },
  Service: { exists: 'signedIn', screen: servicesHome },
  ServiceChat: {
    getId: by('id'),
    screen: () => import('@/screens/service_provider/serviceChat/ServiceChat').then((m) => m.ServiceChat),
  },
  ServiceDetails: {
    getId: by('id'),
    screen: () =>
      import('@/screens/services/serviceDetails/ServiceDetailsScreen').then((m) => m.ServiceDetailsScreen),
  },
  ServiceOffersTab: {
    exists: 'service',
    getId: ({ params }) => params?.item?.id,
    screen: () =>
      import('@/screens/service_provider/serviceOffersTab/ServiceOffersTab').then(
        (m) => m.ServiceOffersScreen,
      ),
  },
  ServiceOrder: {
    exists: 'signedIn',
    getId: by('orderId'),
    screen: () => import('@/screens/service_provider/serviceOrder/ServiceOrder').then((m) => m.ServiceOrder),
  },
  Services: { tabBar: true, screen: servicesHome },
  ServiceSearch: {
    screen: () =>
      import('@/screens/services/serviceSearch/ServiceSearchScreen').then((m) => m.ServiceSearchScreen),
  },
  ServicesList: {
    exists: 'service',
    tabBar: true,
    screen: () => import('@/screens/service_provider/servicesList/ServicesList').then((m) => m.ServicesList),
  },
  ServiceUpload: {
    getId: by('id'),
    screen: () =>
      import('@/screens/service_provider/serviceUpload/ServiceUpload').then((m) => m.UploadServices),
  },
  Signup: {
    exists: 'signedOut',
    tabBar: true,
    screen: () => import('@/screens/account/signup/Signup').then((m) => m.Signup),
  },
  SlotDetails: {
    getId: by('invoiceId'),
    screen: () => import('@/screens/auctions/slotDetails/SlotDetails').then((m) => m.SlotDetails),
  },
  SMS: { exists: 'signedIn', tabBar: true, screen: channelSettings },
  TestDrive: {
    getId: by('carId'),
    screen: () => import('@/screens/value_added/testDrive/TestDrive').then((m) => m.TestDrive),
  },
  TestDriveDetails: {
    getId: by('driveId'),
    screen: () =>
      import('@/screens/value_added/testDriveDetails/TestDriveDetails').then((m) => m.TestDriveDetails),
  },
  TestDriveList: {
    exists: 'notService',
    screen: () => import('@/screens/value_added/testDriveList/TestDriveList').then((m) => m.TestDriveList),
  },
  TestDriveListScreen: {
    exists: 'notService',
    screen: () =>
      import('@/screens/value_added/testDriveList/TestDriveList').then((m) => m.TestDriveListScreen),
  },
  TransportationImages: { exists: 'signedIn', getId: by('orderId') },
  UserOffers: {
    exists: 'notService',
    getId: by('email'),
    screen: () => import('@/screens/dealer_crm/userOffers/UserOffers').then((m) => m.UserOffers),
  },
  VerificationBuyer: {
    exists: 'signedIn',
    getId: by('orderId'),
    screen: () =>
      import('@/screens/service_provider/verificationBuyer/VerificationBuyer').then(
        (m) => m.VerificationBuyer,
      ),
  },
  VerifyAadhaar: {
    screen: () =>
      import('@/screens/verification/verifyAadhaar/VerifyAadhaar').then((m) => m.AadhaarCardScreen),
  },
  View360: {
    exists: 'signedIn',
    options: { gestureEnabled: false },
    getId: by('vin'),
    screen: () => import('@/screens/car_detail/view360/View360').then((m) => m.View360),
  },
  VinSearchAndUpload: { exists: 'signedIn', tabBar: true, screen: clickAndScan },
  Webview: {
    getId: by('url'),
    screen: () => import('@/screens/site/webview/Webview').then((m) => m.WebViewRedirect),
  },
  WhatsappService: {
    screen: () =>
      import('@/screens/value_added/whatsappService/WhatsappService').then((m) => m.WhatsappService),
  },
  Wishlist: {
    exists: 'signedIn',
    tabBar: true,
    screen: () => import('@/screens/account/wishlistScreen/WishlistScreen').then((m) => m.WishlistScreen),
  },
};

const toRoute = ({ screen, exists = 'always', options, ...row }: Row): Route => ({
  component: screen ? later(screen) : ComingScreen,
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
