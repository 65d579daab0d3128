import { shareAsync } from 'expo-sharing';

/** Opens the phone's share sheet for a file on the device, and settles when that has closed. */
export const shareFile = (uri: string, type: { mimeType: string; UTI: string }) => shareAsync(uri, type);
