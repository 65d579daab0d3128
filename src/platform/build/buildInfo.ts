import * as Updates from 'expo-updates';

/** The over-the-air update that is running; a build without updates has neither value. */
export const getRuntimeVersion = (): string | undefined => Updates.runtimeVersion || undefined;
export const getUpdateId = (): string | undefined => Updates.updateId || undefined;
