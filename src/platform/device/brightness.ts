import { restoreSystemBrightnessAsync } from 'expo-brightness';
import { Platform } from 'react-native';

export { getBrightnessAsync, setBrightnessAsync } from 'expo-brightness';

/** On Android a brightness that the app has set holds until the app gives it up. */
export async function handBackBrightness() {
  if (Platform.OS === 'android') await restoreSystemBrightnessAsync();
}
