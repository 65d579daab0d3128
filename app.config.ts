import type { ExpoConfig } from 'expo/config';

/** `APP_SETTINGS` holds, as JSON, the settings in which a build differs from the local defaults. */
const settings = JSON.parse(process.env.APP_SETTINGS || '{}');

const config: ExpoConfig = {
  name: 'Kelm Dallowby',
  slug: 'kelm-dallowby',
  scheme: 'kelmdallowby',
  version: '1.0.0',
  runtimeVersion: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'com.kelmdallowby.app', supportsTablet: false },
  android: { package: 'com.kelmdallowby.app' },
  web: { bundler: 'metro', output: 'single', name: 'Kelm Dallowby' },
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  extra: { settings },
};

export default config;
