import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import type { BankAccount, NotificationData } from '@/api/records';

type None = undefined;

/** Every route and what it is opened with: always a record, never a bare id. */
export interface RouteParams {
  AddCondtionsTab: { carId: string };
  Auctions: None;
  Bids: None;
  /** With `badges` or `homeMake` the user came for the cars of a plan or a make, which the store then holds too. */
  Browse: { badges?: string; homeMake?: string };
  Buy: {
    carId?: string;
    carAmount?: number;
    token_amount?: number;
    vin?: string;
    make?: string;
    model?: string;
    series?: string;
    mileage?: number;
    itemType: 'car';
    resumeId: string;
  };
  BuyingScreen: None;
  CallBackScreen: None;
  Camera: None;
  Car: { carId: string; voiceEnabled?: boolean };
  CarBids: { carId: string; type?: string };
  CarLoan: None;
  CarUpload: { carId: string };
  CertifiedScreen: { tabName?: string };
  CertifierAuctionsScreen: None;
  CertifierScreen: None;
  'Change Password': None;
  ChatBox: { id: string; userType?: string };
  ChooseDealer: None;
  ClickAndScan: None;
  ConditionsTabs: None;
  Dashboard: None;
  DealerDetails: None;
  DealerLeads: { index?: number; leadType?: string };
  DealerLeadsFollowUp: None;
  DealerLeadsWhatsapp: None;
  Dealers: None;
  DirectDeal: None;
  Email: None;
  EventDetails: { id: string; type?: 'seller' };
  Events: None;
  Filter: { expandPrice?: boolean; expandYear?: boolean; expandBodyTypes?: boolean };
  ForgotPass: { onBack?: boolean };
  Help: None;
  History: None;
  Home: None;
  Insurance: None;
  InsuranceList: None;
  IPL: None;
  LeadDetails: { id: string };
  Leads: None;
  LoanReport: None;
  LoansScreen: None;
  LoanSteps: None;
  /** With `onBack` the screen was opened by another one that wants the user back: it never navigates by itself. */
  Login: { onBack?: boolean };
  LoginEmail: { onBack?: boolean };
  MapsDirection: None;
  MapsSearch: None;
  MapsSearchServices: None;
  Menu: None;
  MyCars: None;
  MyServices: { index?: number };
  MyVehicles: None;
  NewOrder: { orderId: string; orderDate: string | number };
  Notes: None;
  Notifications: None;
  Offers: None;
  OffersTab: { item: NotificationData };
  Orders: None;
  /** With `onSelect` the user came to pick an account. */
  Payments: { onSelect?: (account: BankAccount) => void };
  Profile: None;
  Push: None;
  Reports: None;
  ResetPass: { otp_id: string; email: string };
  RTO: None;
  RTODetails: None;
  Scan: None;
  ScanService: None;
  ScheduleDetails: None;
  ScheduleScreen: None;
  Search: None;
  SearchScreen: None;
  SelfieCamera: None;
  Sell: None;
  Selling: { index?: number; sold?: 'true' | 'false'; visible?: 'true' | 'false' };
  Service: None;
  ServiceChat: None;
  ServiceDetails: { id: string };
  ServiceOffersTab: None;
  ServiceOrder: None;
  Services: { serviceType?: string };
  ServiceSearch: None;
  ServicesList: None;
  ServiceUpload: { id: string };
  Signup: { onBack?: boolean };
  SlotDetails: { invoiceId: string };
  SMS: None;
  TestDrive: None;
  TestDriveDetails: { driveId: string };
  TestDriveList: None;
  TestDriveListScreen: None;
  UserOffers: None;
  VerificationBuyer: None;
  VerifyAadhaar: None;
  View360: None;
  VinSearchAndUpload: None;
  Webview: { url: string; title?: string };
  WhatsappService: None;
  Wishlist: None;
}

export type RouteName = keyof RouteParams;

/** Tabs share the names of some screens: "Browse" the tab holds the stack that starts with "Browse" the screen. */
export type TabName =
  'Home' | 'Sell' | 'Browse' | 'Services' | 'MyVehiclesStack' | 'MyServicesStack' | 'Sign In';

/** A route opened without parameters gets an empty record, so screens read single fields without a check. */
export interface ScreenProps<Name extends RouteName> {
  route: { key: string; name: Name; params: NonNullable<Partial<RouteParams[Name]>> & RouteParams[Name] };
  navigation: NavigationProp<ParamListBase>;
}
