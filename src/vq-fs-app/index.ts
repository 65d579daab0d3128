export { getUserHasFsAccount } from '@/core/mini-apps/financialServices';
export { getFsLinkingConfig } from './links/linkingConfig';
export { FSApp } from './root/FSApp';
export { FSEntry } from './root/FSEntry';
export { signOutFromFs } from './signOutFromFs';
