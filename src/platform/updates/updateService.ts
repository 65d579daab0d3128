import Constants from 'expo-constants';
import * as Updates from 'expo-updates';

/** The service that replaces the app's script without a release in the stores. */
export const updateService = {
  isEnabled: () => Updates.isEnabled && !__DEV__,
  getRunningId: (): string | undefined => Updates.updateId ?? undefined,
  getChannel: (): string | undefined => Updates.channel ?? undefined,
  checkForUpdateAsync: (): Promise<{ isAvailable: boolean; manifest?: { id: string } }> =>
    Updates.checkForUpdateAsync(),
  fetchUpdateAsync: (): Promise<{ isNew: boolean }> => Updates.fetchUpdateAsync(),
  reloadAsync: (): Promise<void> => Updates.reloadAsync(),
  /** The service's own section of the manifest, in its newer form or the older. */
  getConfigValues: (): Record<string, unknown> =>
    Constants.manifest2?.extra?.eas ?? Constants.expoConfig?.extra?.eas ?? {},
};
