import type { ExpoConfig } from 'expo/config';

import appPaths from './src/config/appPaths.json';
import settings from './src/config/settings.json';
import { siteHosts } from './src/config/siteHosts';

/** Compiled into every app, but browsers have no use for them. */
const forPhones = ['GOOGLE_IOS_API_KEY', 'GOOGLE_WEB_API_KEY', 'PHONEPE_MERCHANT_ID'];
const needed =
  process.env.APP_PLATFORM === 'web'
    ? Object.keys(settings.app).filter((name) => !forPhones.includes(name))
    : Object.keys({ ...settings.app, ...settings.build });
const missing = needed.filter((name) => !process.env[name]);
if (process.env.APP_ENV === 'production' && missing.length > 0) {
  throw new Error(`A production build needs these settings in its environment: ${missing.join(', ')}`);
}

const NAVY = '#13154C';

const buildNumber = process.env.BUILD_NUMBER ?? '1';

/** The operator's Firebase files. Without them the app runs and reports nothing. */
const androidFirebase = process.env.GOOGLE_SERVICES_JSON;
const iosFirebase = process.env.GOOGLE_SERVICE_INFO_PLIST;
const firebasePlugins: ExpoConfig['plugins'] =
  androidFirebase && iosFirebase ? ['@react-native-firebase/app'] : [];

/** iOS has a map of its own without a key. Android's ends the app when there is none, but only stays empty with a wrong one. */
const iosMapsKey = process.env.MAPS_IOS_KEY;
const androidMapsKey = process.env.MAPS_ANDROID_KEY ?? 'none';

/** By these iOS finds the app's listing when it looks for an update: https://apps.apple.com/in/app/name/id123. */
const [, storeCountry, storeId] =
  process.env.IOS_APP_URL?.match(/^https:\/\/apps\.apple\.com\/(?:([a-z]{2})\/)?.*\bid(\d+)/) ?? [];
const storeListing = storeId ? { AppStoreID: storeId, AppStoreCountry: storeCountry ?? 'in' } : {};

/** The UPI payment gateway's SDK looks for these apps to pay with. */
const paymentApps = ['ppemerchantsdkv1', 'ppemerchantsdkv2', 'ppemerchantsdkv3', 'paytmmp', 'gpay'];
const PAYMENT_SDK_REPOSITORY = 'https://phonepe.mycloudrepo.io/public/repositories/phonepe-intentsdk-android';

/** Where installed apps look for code updates, and the certificate that those must be signed for. */
const updatesUrl = process.env.CODE_UPDATES_URL;
const codeSigningCertificate = process.env.CODE_UPDATES_CERTIFICATE;
const signing: ExpoConfig['updates'] = codeSigningCertificate
  ? { codeSigningCertificate, codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' } }
  : {};

/** The site whose links open the app; phones take only encrypted ones for proven. */
const site = process.env.WEB_APP_URL;
const linkHosts = site?.startsWith('https:') ? siteHosts(site) : [];
/** Pages of information stay with the browser: the app sends people there itself, and would only get them back. */
const siteLinks: NonNullable<ExpoConfig['android']>['intentFilters'] = [
  {
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    // Android takes every combination of these.
    data: [
      ...linkHosts.map((host) => ({ scheme: 'https', host })),
      { path: '/' },
      ...appPaths.map((pathPrefix) => ({ pathPrefix })),
    ],
  },
];

const config: ExpoConfig = {
  name: 'vantrel',
  slug: 'vantrel',
  scheme: 'vantrel',
  version: '1.0.0',
  orientation: 'portrait',
  icon: './src/assets/app/icon.png',
  ios: {
    bundleIdentifier: 'com.vantrelin.ios',
    buildNumber,
    supportsTablet: false,
    // The app encrypts its connections only, and the store would ask about that at each upload.
    config: { usesNonExemptEncryption: false },
    googleServicesFile: iosFirebase,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    infoPlist: {
      LSApplicationQueriesSchemes: ['whatsapp', ...paymentApps],
      // The system's share sheet ends an app that offers "Save Image" without it.
      NSPhotoLibraryAddUsageDescription: 'Vantrel saves the pictures that you choose to keep.',
      ...storeListing,
    },
  },
  android: {
    package: 'com.vantrelin',
    versionCode: Number(buildNumber),
    googleServicesFile: androidFirebase,
    adaptiveIcon: { foregroundImage: './src/assets/app/adaptive-icon.png', backgroundColor: NAVY },
    permissions: ['READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE', 'POST_NOTIFICATIONS'],
    // Packages bring these along, for uses that the app has none of.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.USE_BIOMETRIC',
      'android.permission.USE_FINGERPRINT',
      'com.google.android.gms.permission.AD_ID',
    ],
    intentFilters: linkHosts.length > 0 ? siteLinks : [],
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
  runtimeVersion: { policy: 'appVersion' },
  updates: updatesUrl ? { url: updatesUrl, ...signing } : { enabled: false },
  plugins: [
    ['expo-splash-screen', { image: './src/assets/app/splash.png', backgroundColor: NAVY, imageWidth: 200 }],
    [
      'expo-notifications',
      // The channel is made in src/platform/push.ts. In any other, a push to the closed app comes without a banner.
      { icon: './src/assets/app/notification.png', color: NAVY, defaultChannel: 'vantrelin' },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Vantrel shows vehicles and services near you.',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        // Nobody is ever asked, but the store refuses an app whose packages could ask without a sentence for it.
        motionUsagePermission: 'Vantrel does not use your motion data.',
      },
    ],
    [
      'expo-camera',
      {
        cameraPermission: 'Vantrel takes photos and videos of vehicles and documents.',
        // All videos are silent: as with motion, nobody is ever asked.
        microphonePermission: 'Vantrel does not use your microphone.',
      },
    ],
    ['expo-image-picker', { photosPermission: 'Vantrel uploads the photos and videos that you choose.' }],
    ['expo-secure-store', { faceIDPermission: false }],
    ['react-native-maps', { iosGoogleMapsApiKey: iosMapsKey, androidGoogleMapsApiKey: androidMapsKey }],
    // Android tells an app of WhatsApp only when it asks for it by name.
    ['react-native-share', { android: ['com.whatsapp'] }],
    [
      'expo-build-properties',
      // Firebase's pods are frameworks, with settings or without.
      { android: { extraMavenRepos: [PAYMENT_SDK_REPOSITORY] }, ios: { useFrameworks: 'static' } },
    ],
    // Without it, the store wants to know what the app tracks its users for.
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
    ...firebasePlugins,
    './plugins/nativeProjects',
  ],
  experiments: { reactCompiler: true },
  extra: {
    ...Object.fromEntries(Object.keys(settings.app).map((name) => [name, process.env[name]])),
    hasGoogleMapsOnIos: Boolean(iosMapsKey),
  },
};

export default config;
