import * as Updates from 'expo-updates';

/** The over-the-air update that is running. Both are undefined in a build without updates. */
export const getRuntimeVersion = (): string | undefined => Updates.runtimeVersion || undefined;
export const getUpdateId = (): string | undefined => Updates.updateId || undefined;
