import type { NavigationProp } from '@react-navigation/native';

import type {
  BankAccount,
  CarListing,
  ChosenDealer,
  Email,
  Figure,
  LeadType,
  OfferSide,
  Registration,
  ScheduledBooking,
  SearchPoint,
  ServiceListing,
  UserSearchHit,
  VehicleLeadType,
} from '@/api/records';
import type { GeoPoint } from '@/platform/position';

type None = undefined;

/** Whose records a screen shows; without it, the signed-in user's. */
interface OfDealer {
  dealerId?: string;
  dealerEmail?: Email;
}

/** For whom the user asks about a loan; "" keeps the car's page from opening its loan sheet afterwards. */
interface LoanFor {
  carId?: string;
  type?: 'loan' | '';
}

/** For which listing the camera records a video. */
interface VideoFor {
  kind: 'car' | 'service';
  /** The listing's. */
  id: string;
  /** Of a car. */
  vin?: string;
  /** Adds the recording, by its address, to the listing. */
  add: (url: string) => Promise<unknown>;
}

/**
 * Every route and what it is opened with: always a record, never a bare id.
 * A type, because the navigator takes no interface.
 */
export type RouteParams = {
  AddCondtionsTab: { carId: string };
  Auctions: OfDealer | None;
  /** With `type` the list is that of one event. */
  Bids: { dealerId?: Email; type?: 'auction'; eventId?: string } | None;
  /** With `toSearch` the user came to type into the search box; with `wishlist` that tab is on view. */
  Browse: { toSearch?: boolean; wishlist?: boolean } | None;
  Buy: {
    carId?: string;
    carAmount?: number;
    token_amount?: Figure;
    vin?: string;
    make?: string;
    model?: string;
    series?: string;
    mileage?: Figure;
    itemType?: 'car';
    resumeId: string;
  };
  BuyingScreen: RouteParams['Offers'];
  CallBackScreen: None;
  Camera: VideoFor;
  /** "loan" opens the loan sheet; `screen` names a list whose visitors aren't asked to verify themselves. */
  Car: { carId: string; voiceEnabled?: boolean; type?: 'loan'; screen?: string };
  CarBids: { carId: string; type?: 'Buying' | 'Selling'; dealerId?: Email };
  CarLoan: LoanFor | None;
  CarUpload: { carId: string };
  CertifiedScreen: { tabName?: string; dealerId?: string } | None;
  CertifierAuctionsScreen: None;
  CertifierScreen: None;
  'Change Password': None;
  ChatBox: { id: string; userType?: string };
  ChooseDealer: { getData: (dealer: ChosenDealer) => void };
  ClickAndScan: None;
  ConditionsTabs: { carId: string };
  Dashboard: OfDealer | None;
  DealerDetails: UserSearchHit['_source'];
  /** A link's `leadType` is whatever stands in its address. */
  DealerLeads: { index?: number; leadType?: LeadType | (string & {}); dealerId?: string } | None;
  DealerLeadsFollowUp: { userId?: string } | None;
  DealerLeadsWhatsapp: { userId?: string } | None;
  Dealers: None;
  DirectDeal: { id: string; carItem?: CarListing };
  Email: None;
  EventDetails: { id: string; type?: 'seller'; dealerId?: string };
  Events: None;
  Filter: { expandPrice?: boolean; expandYear?: boolean; expandBodyTypes?: boolean } | None;
  ForgotPass: { onBack?: boolean } | None;
  Help: None;
  History: None;
  Home: None;
  Insurance: None;
  InsuranceList: None;
  IPL: None;
  /** `type` is the list that the lead was opened from. */
  LeadDetails: { id: string; type?: LeadType | 'follow' };
  Leads: None;
  LoanReport: None;
  LoansScreen: None;
  LoanSteps: LoanFor | None;
  /** With `onBack` the screen was opened by another one that wants the user back: it never navigates by itself. */
  Login: { onBack?: boolean } | None;
  LoginEmail: { onBack?: boolean } | None;
  MapsDirection: { destinationsCords: GeoPoint | SearchPoint };
  MapsSearch: None;
  MapsSearchServices: { location?: GeoPoint } | None;
  Menu: None;
  MyCars: None;
  MyServices: { index?: number } | None;
  MyVehicles: None;
  NewOrder: { orderId: string; orderDate: string | number };
  Notes: { leadType: VehicleLeadType; vin?: string };
  Notifications: None;
  Offers: { view?: 'services' } | None;
  OffersTab: { item: { carId?: string }; dealerId?: Email };
  Orders: None;
  /** With `onSelect` the user came to pick an account. */
  Payments: { onSelect?: (account: BankAccount) => void } | None;
  Profile: None;
  Push: None;
  Reports: None;
  ResetPass: { otp_id: string; email: string };
  RTO: None;
  RTODetails: Registration;
  Scan: { vin?: string } | None;
  /** With the id of a listing the form is open at once. */
  ScanService: { id: string } | None;
  ScheduleDetails: ScheduledBooking;
  ScheduleScreen: None;
  Search: None;
  SearchScreen: None;
  SelfieCamera: None;
  /** `vin2` is a number that the camera has read. */
  Sell: { vin2?: string } | None;
  Selling: (OfDealer & { index?: number; sold?: 'true' | 'false'; visible?: 'true' | 'false' }) | None;
  Service: RouteParams['Services'];
  ServiceChat: { id: string; userType: OfferSide };
  ServiceDetails: { id: string };
  ServiceOffersTab: { item: ServiceListing };
  ServiceOrder: { orderId: string; date: string | number };
  Services: { serviceType?: string } | None;
  ServiceSearch: { maps?: boolean } | None;
  ServicesList: None;
  /** `hasDetails`: the user has just filled in the first page. */
  ServiceUpload: { id: string; hasDetails?: boolean };
  Signup: { onBack?: boolean } | None;
  SlotDetails: { invoiceId: string };
  SMS: None;
  /** Date and time are those agreed in the chat. */
  TestDrive: Pick<CarListing, 'carId' | 'location' | 'locationData'> & {
    scheduledDate?: string;
    scheduledTime?: string;
    fromMyVehicles?: boolean;
  };
  TestDriveDetails: { driveId: string };
  TestDriveList: { email?: string } | None;
  TestDriveListScreen: { email?: string } | None;
  TransportationImages: RouteParams['VerificationBuyer'];
  UserOffers: { email?: string } | None;
  VerificationBuyer: { orderId: string; date: string | number; serviceId?: string; carId?: string };
  VerifyAadhaar: None;
  /** `screenName` is the one that analytics count the view under. */
  View360: { vin: string; screenName: string };
  VinSearchAndUpload: None;
  Webview: { url: string; title?: string };
  WhatsappService: None;
  Wishlist: None;
};

export type RouteName = keyof RouteParams;

/** Tabs share the names of some screens: "Browse" the tab holds the stack that starts with "Browse" the screen. */
export type TabName =
  'Home' | 'Sell' | 'Browse' | 'Services' | 'MyVehiclesStack' | 'MyServicesStack' | 'Sign In';

/** All that `navigate` can name: the routes, and the tabs that no route is named like. */
type Destinations = RouteParams & Record<Exclude<TabName, RouteName>, None>;

/** A route opened without parameters gets an empty record, so screens read single fields without a check. */
export interface ScreenProps<Name extends RouteName> {
  route: { key: string; name: Name; params: NonNullable<RouteParams[Name]> };
  navigation: NavigationProp<Destinations>;
}

declare global {
  namespace ReactNavigation {
    /** What `useNavigation()` knows in every layer, also below this one. */

    interface RootParamList extends Destinations {}
  }
}
