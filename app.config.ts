import type { ExpoConfig } from 'expo/config';

/** `APP_SETTINGS` holds, as JSON, the settings in which a build differs from the local defaults. */
const settings = JSON.parse(process.env.APP_SETTINGS || '{}');

const BRAND_RED = '#C8102E';
const images = './src/app/assets/images';

const config: ExpoConfig = {
  name: 'Kelm Dallowby',
  slug: 'kelm-dallowby',
  scheme: 'kelmdallowby',
  version: '1.0.0',
  runtimeVersion: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: `${images}/icon.png`,
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'com.kelmdallowby.app', supportsTablet: false },
  android: {
    package: 'com.kelmdallowby.app',
    adaptiveIcon: { foregroundImage: `${images}/icon-foreground.png`, backgroundColor: BRAND_RED },
  },
  web: { bundler: 'metro', output: 'single', name: 'Kelm Dallowby', favicon: `${images}/favicon.png` },
  plugins: [
    ['expo-splash-screen', { image: `${images}/splash.png`, imageWidth: 200, backgroundColor: BRAND_RED }],
    [
      'expo-location',
      {
        locationWhenInUsePermission:
          'Kelm Dallowby shows you restaurants nearby and when to start your order.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
      },
    ],
    'expo-notifications',
    'expo-secure-store',
  ],
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  extra: { settings },
};

export default config;
