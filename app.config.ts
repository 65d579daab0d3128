/*
 * Builds the Expo configuration from fixed values and from the JSON that `APP_SETTINGS` carries.
 * The settings are parsed first, because the short-link hosts, the update address and the maps key
 * are read from them. The whole object is also passed on under `extra`, so whatever is put into it
 * ends up in the app's own configuration. The permission texts are written once per language: the
 * plugins take the English ones, and `locales` takes both languages, from which iOS picks by the
 * phone's language.
 */
import type { ExpoConfig } from 'expo/config';
import { SPLASH_LOGO_SIZE } from './src/app/splash/splashLogo.ts';
import { checkReleaseSettings } from './src/core/config/releaseSettings.ts';

/** `APP_SETTINGS` holds, as JSON, the settings in which a build differs from the local defaults. */
const settings = JSON.parse(process.env.APP_SETTINGS || '{}');
// The check runs when settings were given, and also on EAS Build, which sets `EAS_BUILD` itself,
// so a build there cannot pass over settings that were left out. A local start without settings
// skips it and goes on with an empty object, which is why the reads below allow for a missing
// section.
if (process.env.APP_SETTINGS || process.env.EAS_BUILD) checkReleaseSettings(settings);

const BRAND_RED = '#C8102E';
const images = './src/app/assets/images';

const whyLocation = {
  en: 'Kelm Dallowby shows you restaurants nearby and when to start your order.',
  fr: 'Kelm Dallowby vous montre les restaurants à proximité et le bon moment pour lancer votre commande.',
};

/**
 * With no hosts the list is empty, and so are `associatedDomains` and `intentFilters`. Each host
 * gives one `applinks:` entry on iOS and one auto-verified https filter on Android.
 */
const shortLinkHosts: string[] = settings.config?.shortLinkHosts ?? [];

const whyTracking = {
  en: 'Kelm Dallowby uses this to show you offers that suit you, here and in other apps.',
  fr: 'Kelm Dallowby s’en sert pour vous proposer des offres qui vous conviennent, ici et dans d’autres applications.',
};

/**
 * Two plugins, `expo-secure-store` and `expo-local-authentication`, set the same iOS text, so both
 * get this one. With different texts the result would depend on the order of the plugins.
 */
const whyFaceId = {
  en: 'Kelm Dallowby uses Face ID to sign you in to Kelms Financial.',
  fr: 'Kelm Dallowby utilise Face ID pour vous connecter à Finances Kelms.',
};

const whyCamera = {
  en: 'Kelm Dallowby uses the camera to photograph your ID and your face when you apply for an account.',
  fr: 'Kelm Dallowby utilise l’appareil photo pour votre pièce d’identité et votre visage lors d’une demande de compte.',
};

const whyContacts = {
  en: 'Kelm Pay will find existing users that match your contact list. Your contacts will not be uploaded or stored on Kelm Pay.',
  fr: 'Kelm Pay repère ceux de vos contacts qui sont déjà membres. Vos contacts ne sont ni téléversés ni conservés par Kelm Pay.',
};

/**
 * The keys are Apple's names from Info.plist and must be spelt exactly so. A text changed only in
 * a plugin below would not reach a phone whose language has an entry here.
 */
const iosTexts = (language: 'en' | 'fr') => ({
  NSLocationWhenInUseUsageDescription: whyLocation[language],
  NSUserTrackingUsageDescription: whyTracking[language],
  NSContactsUsageDescription: whyContacts[language],
  NSCameraUsageDescription: whyCamera[language],
  NSFaceIDUsageDescription: whyFaceId[language],
});

/**
 * An over-the-air update reaches only builds with the same `runtimeVersion`, so that value has to
 * change along with the native code. In the plugins, `false` for a permission keeps the library
 * from asking for its default one.
 */
const config: ExpoConfig = {
  name: 'Kelm Dallowby',
  slug: 'kelm-dallowby',
  scheme: 'kelmdallowby',
  version: '1.0.0',
  runtimeVersion: '1.0.0',
  // The app asks for updates itself (src/app/updates).
  updates: { url: settings.services?.updates, checkAutomatically: 'ON_ERROR_RECOVERY' },
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: `${images}/icon.png`,
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: 'com.kelmdallowby.app',
    supportsTablet: false,
    associatedDomains: shortLinkHosts.map((host) => `applinks:${host}`),
    infoPlist: { CFBundleAllowMixedLocalizations: true },
  },
  android: {
    package: 'com.kelmdallowby.app',
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    intentFilters: shortLinkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: [{ scheme: 'https', host }],
    })),
    adaptiveIcon: { foregroundImage: `${images}/icon-foreground.png`, backgroundColor: BRAND_RED },
    // The project template and some libraries ask for these; the app uses none.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.WRITE_CONTACTS',
      'android.permission.WRITE_SETTINGS',
      'android.permission.ACTIVITY_RECOGNITION',
      'com.google.android.gms.permission.ACTIVITY_RECOGNITION',
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  locales: {
    en: { ios: iosTexts('en') },
    fr: { ios: iosTexts('fr') },
  },
  web: { bundler: 'metro', output: 'single', name: 'Kelm Dallowby', favicon: `${images}/favicon.png` },
  plugins: [
    [
      'expo-splash-screen',
      { image: `${images}/splash.png`, imageWidth: SPLASH_LOGO_SIZE, backgroundColor: BRAND_RED },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: whyLocation.en,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
      },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey: settings.apiKeys?.googleMaps }],
    [
      'expo-audio',
      { microphonePermission: false, recordAudioAndroid: false, enableBackgroundPlayback: false },
    ],
    ['expo-contacts', { contactsPermission: whyContacts.en }],
    ['expo-notifications', { enableBackgroundRemoteNotifications: true, icon: `${images}/notice.png` }],
    [
      'expo-image-picker',
      { cameraPermission: whyCamera.en, photosPermission: false, microphonePermission: false },
    ],
    ['expo-tracking-transparency', { userTrackingPermission: whyTracking.en }],
    // Both languages run from left to right. Without this, some phones mirror the app.
    ['expo-localization', { supportsRTL: false, allowDynamicLocaleChangesAndroid: false }],
    ['expo-secure-store', { faceIDPermission: whyFaceId.en }],
    ['expo-local-authentication', { faceIDPermission: whyFaceId.en }],
  ],
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  extra: { settings },
};

export default config;
