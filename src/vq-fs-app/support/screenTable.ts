/*
 * Registers the support screens so that each loads when needed, and merges their parameters into
 * the app's route types. The names in both places must agree: one types the parameters, the other
 * supplies the component.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsScreenTable } from '../navigation/routes';

declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    Chatbot: undefined;
    inAppBrowser: { url: string; title?: string };
    SupportAccessRequest: { sessionHash?: string; channel?: string } | undefined;
  }
}

export const supportScreens: FsScreenTable = {
  Chatbot: lazyScreen(() => import('./screens/Chatbot'), 'Chatbot'),
  inAppBrowser: lazyScreen(() => import('./screens/InAppBrowser'), 'InAppBrowser'),
  SupportAccessRequest: lazyScreen(() => import('./screens/SupportAccessRequest'), 'SupportAccessRequest'),
};
