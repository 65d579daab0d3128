/*
 * Maps the diagnostic routes to screens that load on demand.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsScreenTable } from '../navigation/routes';

/**
 * Merges these routes into the app's own map of parameters, so navigation to them is type-checked.
 * Undefined means that a route takes no parameters.
 */
declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    debug: undefined;
    launchDarklyDebug: undefined;
    pdfPluginDebug: undefined;
  }
}

export const diagnosticsScreens: FsScreenTable = {
  debug: lazyScreen(() => import('./DebugScreen'), 'DebugScreen'),
  launchDarklyDebug: lazyScreen(() => import('./LaunchDarklyDebugScreen'), 'LaunchDarklyDebugScreen'),
  pdfPluginDebug: lazyScreen(() => import('./PdfPluginDebugScreen'), 'PdfPluginDebugScreen'),
};
