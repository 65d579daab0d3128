import type { ReactNode } from 'react';
import type { Route } from './destination';

export interface ScreenEntry {
  /** With several routes, the screen draws its child pages itself, through `Routes`. */
  route: Route | readonly Route[];
  /** From `lazyScreen`, so that it is loaded when it is first opened. */
  screen: ((props: { route: { params?: object } }) => ReactNode) & { preload?: () => Promise<void> };
  /**
   * With `true`, signed-out guests are asked to sign in first, however they come here. With "ownGuard" the screen sees
   * to that itself when it is opened by its path. With `false` anybody may open it; a part of it may still ask.
   */
  needsSignIn: boolean | 'ownGuard';
  hidesBottomBar?: boolean;
  /** Links open the screen: by its route, or by a pattern such as "/order-confirmation/:orxOrderId". */
  link?: true | `/${string}`;
  /** The query parameters that a link may set. All others are dropped, since they are for the app's own screens. */
  linkQuery?: readonly string[];
  /** Opened from the scan tab, the screen stays inside that tab. */
  alsoInScanTab?: boolean;
  /** Another value of this parameter, or of one of these, opens another screen over this one, instead of changing it. */
  onePer?: 'id' | 'staticPagePath' | readonly string[];
  /** How the screen comes in, when it isn't pushed from the side. */
  presentation?: 'modal' | 'transparentModal';
}

/** A feature's screens. `app/navigation/screens.ts` gathers the tables. */
export type ScreenTable = readonly ScreenEntry[];

export const routesOf = ({ route }: Pick<ScreenEntry, 'route'>): readonly Route[] =>
  typeof route === 'string' ? [route] : route;

/**
 * Filled by `declareScreens`. A link needs sign-in if its first segment is that of one of these routes. So don't add
 * paths under "/menu" or "/support", which everybody may open.
 */
export const AUTH_REQUIRED_ROUTES = new Set<string>();
export const ROUTES_TO_HIDE_BOTTOM_BAR = new Set<string>();
export const LINK_QUERIES = new Map<string, readonly string[]>();

/** Tells navigation, links and the bottom bar, which can't know the features, what these screens ask for. */
export function declareScreens(entries: readonly Omit<ScreenEntry, 'screen'>[]) {
  AUTH_REQUIRED_ROUTES.clear();
  ROUTES_TO_HIDE_BOTTOM_BAR.clear();
  LINK_QUERIES.clear();
  for (const entry of entries) {
    for (const route of routesOf(entry)) {
      if (entry.needsSignIn) AUTH_REQUIRED_ROUTES.add(route);
      if (entry.hidesBottomBar) ROUTES_TO_HIDE_BOTTOM_BAR.add(route);
      if (entry.linkQuery) LINK_QUERIES.set(route, entry.linkQuery);
    }
  }
}
