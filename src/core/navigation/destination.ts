import type { ROUTES, relativeRoutes, routes } from './routes';

type PathsIn<Table> = Table extends `/${string}`
  ? Table
  : Table extends object
    ? { [Key in keyof Table]: PathsIn<Table[Key]> }[keyof Table]
    : never;

type ChildPath = (typeof relativeRoutes)[keyof typeof relativeRoutes];
type ScreenWithChildren =
  typeof ROUTES.STORE_LOCATOR.ROOT | typeof ROUTES.ACCOUNT.PAYMENT.ROOT | typeof ROUTES.CART.PAYMENT.ROOT;

/** Any path in `routes.ts`, or a child page of a screen that has some. */
export type Route = PathsIn<typeof routes> | PathsIn<typeof ROUTES> | `${ScreenWithChildren}/${ChildPath}`;

/** Pages whose path ends in an id, such as "/menu/item-42". */
type PathWithId =
  `${(typeof routes)['menu' | 'browseMenu' | 'orderConfirmation' | 'store' | 'acceptGift']}/${string}`;

declare const unchecked: unique symbol;
export type OutsidePath = string & { readonly [unchecked]: true };

/**
 * Marks a path that the compiler can't check, because it comes from content, a link or the storage. Use it for
 * nothing else.
 */
export const outsidePath = (text: string) => text as OutsidePath;

export type Destination = Route | PathWithId | `https://${string}` | OutsidePath;

/** The parameters of each route that has some. A feature adds its own in its `screenTable.ts`. */
export interface ParamsByRoute {
  [routes.staticPage]: { staticPagePath: string };
  [routes.modalStaticPage]: { staticPagePath: string };
  [ROUTES.MENU.FAVORITES.EDIT]: { favoriteId: string };
  [routes.acceptGift]: { token: string; fromName?: string; offerName?: string };
}

/** What may be given on the way to any screen. */
interface CommonParams {
  /** Only the home screen stays beneath the new one. */
  resetStack?: boolean;
  /** The guest has just signed in, which the screen may announce. */
  triggerSignInAccessibility?: boolean;
}

export type ParamsOf<To extends Destination> = CommonParams &
  (To extends keyof ParamsByRoute ? ParamsByRoute[To] : To extends Route ? unknown : Record<string, unknown>);
