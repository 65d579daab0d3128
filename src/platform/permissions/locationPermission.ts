/** Whether the app may know the device's location, or nothing on a device that can't tell. */
export async function getNativeLocationPermissions(): Promise<string | undefined> {
  try {
    const { getForegroundPermissionsAsync } = await import('expo-location');
    return (await getForegroundPermissionsAsync()).status;
  } catch {
    return undefined;
  }
}
