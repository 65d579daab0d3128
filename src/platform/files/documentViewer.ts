import { Platform } from 'react-native';

const VIEWERS: Partial<Record<string, 'app' | 'system'>> = { ios: 'app', web: 'app', android: 'system' };

/** The app that opens a document with a web address. */
export const getDocumentViewer = () => VIEWERS[Platform.OS];
