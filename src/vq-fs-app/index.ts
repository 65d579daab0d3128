export { getUserHasFsAccount } from '@/core/mini-apps/financialServices';
export { getFsLinkingConfig } from './links/linkingConfig';
export { configureNotificationHandler } from './push/entryPoints';
export { useNotificationListener } from './push/useNotificationListener';
export { FSApp } from './root/FSApp';
export { FSEntry } from './root/FSEntry';
export { signOutFromFs } from './signOutFromFs';
