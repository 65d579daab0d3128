// The first drawing of a screen can take longer than the library's one second.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: process.env.BUSY_MACHINE ? 50_000 : 5_000 });
  return library;
});
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('@gorhom/bottom-sheet', () => require('./bottomSheetStandIn').bottomSheetStandIn);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
// The settings of a test build. Outside services have no address, so nothing is sent.
jest.mock('@/platform/build/buildSettings', () => ({
  readBuildSettings: () => ({ stage: 'test', services: {} }),
}));
// The preset's mock returns no ids and nothing random.
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  randomUUID: () => require('node:crypto').randomUUID(),
  getRandomValues: (bytes: Uint8Array) => require('node:crypto').randomFillSync(bytes),
}));
// A phone without a sensor, until a test spies on `deviceBiometrics`.
jest.mock('expo-local-authentication', () => ({
  hasHardwareAsync: async () => false,
  isEnrolledAsync: async () => false,
  supportedAuthenticationTypesAsync: async () => [],
  authenticateAsync: async () => ({ success: false, error: 'not_available' }),
}));
// The package itself begins to listen for push tokens as soon as it is loaded.
jest.mock('expo-notifications', () => ({ getPresentedNotificationsAsync: async () => [] }));
jest.mock('react-native-pdf-renderer', () => 'PdfRendererView');
jest.mock('@/platform/files/download', () => ({
  downloadToCache: jest.fn(async (_url: string, fileName: string) => `file:///cache/${fileName}`),
  keepWithDownloads: async (uri: string) => uri,
  clearDownloads: async () => {},
}));
jest.mock('expo-sharing', () => ({ shareAsync: jest.fn(async () => {}) }));
jest.mock('expo-secure-store', () => {
  const entries = new Map<string, string>();
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 'this device',
    entries,
    getItemAsync: async (name: string) => entries.get(name) ?? null,
    setItemAsync: async (name: string, text: string) => void entries.set(name, text),
    deleteItemAsync: async (name: string) => void entries.delete(name),
  };
});
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'Map', Marker: 'Marker' }));
jest.mock('expo-audio', () => ({}));
jest.mock('expo-linking', () => ({
  createURL: (path: string) => `kelmdallowby:/${path}`,
  getInitialURL: async () => null,
  addEventListener: () => ({ remove() {} }),
}));
