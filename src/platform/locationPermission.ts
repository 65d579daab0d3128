/** The device's answer to whether the app may know its location, or nothing while the app can't ask. */
export const getNativeLocationPermissions = async (): Promise<string | undefined> => undefined;
