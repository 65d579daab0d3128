/*
 * Turns one query's answer, which has a list of documents for each feature, into a flat record of
 * ids. A table pairs the name of each id with the list it comes from; the type of the record is
 * derived from its keys, and its values are checked against the query's fields.
 */
import type { AllFeatureIdsQuery } from '@/api/content/generated/features';

export const HOMEPAGE_ID = 'feature-home-page-singleton';

/** The app uses the first document of each list. */
const LIST_OF_FEATURE = {
  featureAccountId: 'allFeatureAccounts',
  featureAccountDeletePageId: 'allFeatureAccountDeletePages',
  featureAccountFormId: 'allFeatureAccountForms',
  featureAccountRequestInfoPageId: 'allFeatureAccountRequestInfoPages',
  featureDisclaimersId: 'allFeatureDisclaimers',
  featureGeolocationMapMarkersId: 'allFeatureGeolocationMapMarkers',
  featureGeolocationModalId: 'allFeatureGeolocationModals',
  featureGiftId: 'allFeatureGifts',
  featureLoyaltyUIId: 'allLoyaltyUis',
  featureLinkPhysicalCardUIId: 'allLinkPhysicalCardUis',
  featureClaimPointsUIId: 'allClaimPointsUis',
  featureLayoutId: 'allFeatureLayouts',
  featureMenuId: 'allFeatureMenus',
  featureNavigationId: 'allFeatureNavigations',
  featureNutritionId: 'allFeatureNutritions',
  featureOffersId: 'allFeatureOffers',
  featureSupportDataId: 'allSupportData',
  featureStaticMenuId: 'allFeatureStaticMenus',
  featureLoyaltyRewardListCategoriesId: 'allRewardLists',
  featureBeeperId: 'allFeatureBeeperModals',
  featureDonationId: 'allFeatureDonations',
  featureFoodwareId: 'allFeatureFoodwares',
} as const satisfies Record<string, keyof AllFeatureIdsQuery>;

export type FeatureIds = Partial<Record<keyof typeof LIST_OF_FEATURE | 'featureHomePageId', string>>;

/**
 * A missing list, an empty list and an empty id all give undefined.
 */
export const getSingletonId = (lists: Partial<AllFeatureIdsQuery>, name: keyof AllFeatureIdsQuery) =>
  lists[name]?.[0]?._id || undefined;

export function processAllFeatureIds(lists: Partial<AllFeatureIdsQuery> | undefined): FeatureIds {
  // Before there is an answer no id is given, not even the fixed one of the home page.
  if (!lists) return {};
  const ids = Object.entries(LIST_OF_FEATURE).map(([feature, name]) => [
    feature,
    getSingletonId(lists, name),
  ]);
  // The home page has no list in the table, so its id is added here. A feature without a document
  // keeps its key, with undefined as the value.
  return { ...Object.fromEntries(ids), featureHomePageId: HOMEPAGE_ID };
}
