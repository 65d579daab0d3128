import { Platform } from 'react-native';

const VIEWERS: Partial<Record<string, 'app' | 'system'>> = { ios: 'app', web: 'app', android: 'system' };

/** Who shows a document that lies at an address. Android's guests expect their own reader. */
export const getDocumentViewer = () => VIEWERS[Platform.OS];
