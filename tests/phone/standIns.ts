// Mocks of what the phone's system does.

jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ status: 'undetermined', granted: false, canAskAgain: true }),
  setNotificationHandler() {},
  setNotificationChannelAsync: async () => null,
  registerTaskAsync: async () => null,
  addNotificationReceivedListener: () => ({ remove() {} }),
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse() {},
  AndroidImportance: { MAX: 7 },
}));
jest.mock('expo-task-manager', () => ({ defineTask() {} }));
jest.mock('expo-network', () => ({
  ...jest.requireActual('expo-network'),
  getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }),
  addNetworkStateListener: () => ({ remove() {} }),
}));
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => ({ status: 'granted' }),
  requestForegroundPermissionsAsync: async () => ({ status: 'granted' }),
  getCurrentPositionAsync: async () => ({ coords: { latitude: 43.6456, longitude: -79.3995 } }),
}));
jest.mock('expo-crypto', () => {
  const { createHash, randomBytes, randomUUID } = require('node:crypto');
  return {
    CryptoDigestAlgorithm: { SHA256: 'sha256' },
    digestStringAsync: async (algorithm: string, text: string) =>
      createHash(algorithm).update(text).digest('hex'),
    getRandomBytes: randomBytes,
    randomUUID,
  };
});
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// The app prints timings at the start.
jest.spyOn(console, 'info').mockImplementation();
