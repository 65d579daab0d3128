/*
 * Chooses the picture, texts and optional action shown when a store tab has nothing to list. The
 * facts about the tab are first reduced to one category, then tab and category together look up an
 * entry in a table built once at module load. Combinations that the table lacks fall back to the
 * default content, so callers always get something to show.
 */
import type { ComponentType } from 'react';
import { OrderLocatorTab } from '@/core/flags/flagVariations';
import type { MessageId } from '@/core/locale/messageId';
import { DonutWithBiteSvg, HeartSimpleSvg, KelmsBagSvg, KelmsCupSvg } from './illustrations';

export const EmptyStateCategories = {
  NO_AUTH: 'noAuth',
  NO_LOCATION: 'noLocation',
  NO_STORES: 'noStores',
  ERROR: 'error',
} as const;
export type EmptyStateCategories = (typeof EmptyStateCategories)[keyof typeof EmptyStateCategories];

export const EmptyStateActions = { LOGIN: 'login', SHARE_LOCATION: 'shareLocation' } as const;
export type EmptyStateActions = (typeof EmptyStateActions)[keyof typeof EmptyStateActions];

export const DEFAULT_ICON = KelmsBagSvg;
export const NEARBY_NO_STORES_ICON = KelmsBagSvg;
export const NEARBY_NO_LOCATION_ICON = KelmsBagSvg;
export const NEARBY_ERROR_ICON = DonutWithBiteSvg;
export const FAVORITES_NO_AUTH_ICON = HeartSimpleSvg;
export const FAVORITES_NO_STORES_ICON = HeartSimpleSvg;
export const FAVORITES_ERROR_ICON = DonutWithBiteSvg;
export const RECENT_NO_AUTH_ICON = KelmsCupSvg;
export const RECENT_NO_STORES_ICON = DonutWithBiteSvg;
export const RECENT_ERROR_ICON = DonutWithBiteSvg;

interface EmptyStateContent {
  icon: ComponentType;
  titleId: MessageId;
  bodyId: MessageId;
  action?: EmptyStateActions;
}

/**
 * Id is a type parameter so that the conditional is applied to each message id in turn. Written on
 * MessageId directly, it would test the whole union at once and give never.
 */
type TextsName<Id = MessageId> = Id extends `storeLocatorEmptyState${infer Name}Title` ? Name : never;

/**
 * Both message ids come from one name: 'NearbyError' gives storeLocatorEmptyStateNearbyErrorTitle
 * and storeLocatorEmptyStateNearbyErrorBody, so the two texts can't be mixed up between entries.
 */
const content = (icon: ComponentType, texts: TextsName, action?: EmptyStateActions): EmptyStateContent => ({
  icon,
  titleId: `storeLocatorEmptyState${texts}Title`,
  bodyId: `storeLocatorEmptyState${texts}Body`,
  action,
});

export const DEFAULT_CONTENT = content(DEFAULT_ICON, 'Default');

export const EMPTY_STATES_CONTENT: Partial<
  Record<OrderLocatorTab, Partial<Record<EmptyStateCategories, EmptyStateContent>>>
> = {
  nearby: {
    noStores: content(NEARBY_NO_STORES_ICON, 'NearbyNoStores'),
    noLocation: content(NEARBY_NO_LOCATION_ICON, 'NearbyNoLocation', EmptyStateActions.SHARE_LOCATION),
    error: content(NEARBY_ERROR_ICON, 'NearbyError'),
  },
  favorite: {
    noAuth: content(FAVORITES_NO_AUTH_ICON, 'FavoritesNoAuth', EmptyStateActions.LOGIN),
    noStores: content(FAVORITES_NO_STORES_ICON, 'FavoritesNoStores'),
    error: content(FAVORITES_ERROR_ICON, 'FavoritesError'),
  },
  recent: {
    noAuth: content(RECENT_NO_AUTH_ICON, 'RecentNoAuth', EmptyStateActions.LOGIN),
    noStores: content(RECENT_NO_STORES_ICON, 'RecentNoStores'),
    error: content(RECENT_ERROR_ICON, 'RecentError'),
  },
};

export interface EmptyStateFacts {
  tab: OrderLocatorTab;
  coordinatesAvailable: boolean;
  currentTabError: boolean;
  /** Only stores that cater are listed. */
  isCatering?: boolean;
}

const isGuestsOwn = (tab: OrderLocatorTab) =>
  tab === OrderLocatorTab.FAVORITE || tab === OrderLocatorTab.RECENT;

/**
 * The order of the checks matters: an error wins over a missing sign-in, so a signed-out guest
 * whose favourites failed to load gets the error category. Missing coordinates count on the nearby
 * tab alone.
 */
function getCategory(facts: EmptyStateFacts, isAuthenticated: boolean): EmptyStateCategories {
  const { tab } = facts;
  if (facts.currentTabError) return EmptyStateCategories.ERROR;
  if (isGuestsOwn(tab) && !isAuthenticated) return EmptyStateCategories.NO_AUTH;
  return tab === OrderLocatorTab.NEARBY && !facts.coordinatesAvailable
    ? EmptyStateCategories.NO_LOCATION
    : EmptyStateCategories.NO_STORES;
}

export function getEmptyStateContent(facts: EmptyStateFacts, isAuthenticated: boolean) {
  const category = getCategory(facts, isAuthenticated);
  // The guest may well have favourites and past orders, at stores that don't cater.
  const hidesOwnStores =
    facts.isCatering && isGuestsOwn(facts.tab) && category === EmptyStateCategories.NO_STORES;
  // For a signed-in guest with an empty catering list of favourites, this looks up nearby and
  // noStores instead of favorite and noStores. Errors and sign-in requests keep the content of
  // their own tab.
  const tab = hidesOwnStores ? OrderLocatorTab.NEARBY : facts.tab;
  // The table has no delivery entry, so that tab ends at DEFAULT_CONTENT whatever its category,
  // even after an error.
  return EMPTY_STATES_CONTENT[tab]?.[category] ?? DEFAULT_CONTENT;
}
