import Constants from 'expo-constants';

import { CARD_CHARGES, PROCESSING_FEE } from './charges';
import { localServerHost } from './localServer';
import type names from './settings.json';

type SettingName = keyof (typeof names)['app'];

const given: Partial<Record<SettingName, string>> = Constants.expoConfig?.extra ?? {};
const host = localServerHost();

/** A setting of this build, or else its counterpart on the local server. */
const setting = (name: SettingName, local: string) => given[name] || local;

export const Config = {
  API_GATEWAY_BASE_URL: setting('API_GATEWAY_BASE_URL', `http://${host}/api/`),
  S3_URL: setting('S3_URL', `http://${host}/media/`),
  STRIPE_PUBLISHABLE_KEY: setting('STRIPE_PUBLISHABLE_KEY', 'local-card-key'),
  WEB_APP_URL: setting('WEB_APP_URL', `http://${host}/`),
  VIN_AUDIT_KEY: setting('VIN_AUDIT_KEY', 'local'),
  GOOGLE_IOS_API_KEY: setting('GOOGLE_IOS_API_KEY', 'local'),
  GOOGLE_WEB_API_KEY: setting('GOOGLE_WEB_API_KEY', 'local'),
  GOOGLE_API_KEY: setting('GOOGLE_API_KEY', 'local'),
  ORDER_SOCKET_URL: setting('ORDER_SOCKET_URL', `ws://${host}/ws/order`),
  TAWK_API_KEY: setting('TAWK_API_KEY', 'local/widget'),
  PROCESSING_FEE,
  VIN_AUDIT_ENV: 'prod',
  CARD_CHARGES,
  ONLY_CARFAX: true,
  BUY_TERMS_ID: setting('BUY_TERMS_ID', 'local-purchase-terms'),
  CARFAX_FREE: true,
  BID_SOCKET_URL: setting('BID_SOCKET_URL', `ws://${host}/ws/bids`),
  OFFER_SOCKET_URL: setting('OFFER_SOCKET_URL', `ws://${host}/ws/offer`),
  SERVICE_OFFER_SOCKET_URL: setting('SERVICE_OFFER_SOCKET_URL', `ws://${host}/ws/service-offer`),
  CURRENT_ENV: 'prod',
  PHONEPE_ENV: 'PRODUCTION',
  PHONEPE_MERCHANT_ID: setting('PHONEPE_MERCHANT_ID', 'LOCALMERCHANT'),
};

export const {
  S3_URL,
  WEB_APP_URL,
  ORDER_SOCKET_URL,
  OFFER_SOCKET_URL,
  SERVICE_OFFER_SOCKET_URL,
  GOOGLE_API_KEY,
  VIN_AUDIT_KEY,
  PHONEPE_ENV,
  PHONEPE_MERCHANT_ID,
  BUY_TERMS_ID,
  CURRENT_ENV,
} = Config;
export { CARD_CHARGES, PROCESSING_FEE };

export const BASE_URL = Config.API_GATEWAY_BASE_URL;
export const BIDS_SOCKET_URL = Config.BID_SOCKET_URL;

export const STRIPE_URL = setting('STRIPE_URL', `http://${host}/ext/`);
export const STRIPE_PK = Config.STRIPE_PUBLISHABLE_KEY;
export const STRIPE_KEY = Config.STRIPE_PUBLISHABLE_KEY;
export const GOOGLE_MAPS_URL = setting('GOOGLE_MAPS_URL', `http://${host}/ext/`);
/** The maps that people open; a phone's own app takes the address over. */
export const MAPS_PAGE_URL = setting('MAPS_PAGE_URL', `http://${host}/`);
export const MAP_TILES_URL = setting('MAP_TILES_URL', `http://${host}/ext/tiles/{z}/{x}/{y}.png`);
export const VIN_AUDIT_URL = setting('VIN_AUDIT_URL', `http://${host}/ext/`);
export const TAWK_URL = setting('TAWK_URL', `http://${host}/`);
/** The page of the hosted live chat. */
export const LIVE_CHAT_URL = `${TAWK_URL}chat/${Config.TAWK_API_KEY}`;

export const GUEST_OWNER_ID = setting('GUEST_OWNER_ID', 'guest@example.com');
export const DEFAULT_CERTIFIER_EMAIL = setting('DEFAULT_CERTIFIER_EMAIL', 'certifier@example.com');

export const ANDROID_PACKAGE_NAME = 'com.vantrelin';
export const IOS_PACKAGE_NAME = 'com.vantrelin.ios';
export const GOOGLE_APP_URL = setting(
  'GOOGLE_APP_URL',
  `http://${host}/store/android?id=${ANDROID_PACKAGE_NAME}`,
);
export const IOS_APP_URL = setting('IOS_APP_URL', `http://${host}/store/ios`);

export const WHATSAPP_UPLOAD_NUMBER = setting('WHATSAPP_UPLOAD_NUMBER', '+919000000099');

export const SUPPORT_WHATSAPP_NUMBER = setting('SUPPORT_WHATSAPP_NUMBER', '+919000000096');
export const SUPPORT_EMAIL = setting('SUPPORT_EMAIL', 'help@example.com');
export const HELPLINE_WHATSAPP_NUMBER = setting('HELPLINE_WHATSAPP_NUMBER', '9000000095');
export const VAHAN_URL = setting('VAHAN_URL', `http://${host}/vahan`);
export const VAHAN_SMS_NUMBER = setting('VAHAN_SMS_NUMBER', '00000');

export const URL_FAQ = `${WEB_APP_URL}faq`;
export const PLAID_WEBSITE = setting('PLAID_WEBSITE', `http://${host}/privacy-policy`);
export const STRIPE_WEBSITE = setting('STRIPE_WEBSITE', `http://${host}/privacy-policy`);

export const CONTACT_NUMBER = setting('CONTACT_NUMBER', '9000000097');
export const HELP_PHONE_NUMBER = setting('HELP_PHONE_NUMBER', '9000000098');

export const WEB_ADDRESS = setting('WEB_ADDRESS', 'vantrel.example');
export const TAGLINE = setting('TAGLINE', 'Every vehicle, one place');

const [latitude = 0, longitude = 0] = setting('FIRST_MAP_REGION', '17.54,78.49').split(',').map(Number);
/** Where a map starts before the device's position or a search moves it. */
export const FIRST_MAP_POSITION = { latitude, longitude };
