/*
 * Creates the home page hooks by handing each document from './homePage' to createQuery and to
 * createLazyQuery. Both calls run at module load and receive the same document object, so the two
 * hooks of a pair can't drift apart in what they select. Any change to the requested fields
 * belongs in the document, not here.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../contentAccessors';
import * as Documents from './homePage';

/**
 * The app and web home pages have separate documents, so a field added for one platform doesn't
 * appear in the other's hook.
 */
export const useFeatureAppHomePageQuery = createQuery(Documents.FeatureAppHomePageDocument);
export const useFeatureAppHomePageLazyQuery = createLazyQuery(Documents.FeatureAppHomePageDocument);
export const useFeatureWebHomePageQuery = createQuery(Documents.FeatureWebHomePageDocument);
export const useFeatureWebHomePageLazyQuery = createLazyQuery(Documents.FeatureWebHomePageDocument);
export const useAlertQuery = createQuery(Documents.AlertDocument);
export const useAlertLazyQuery = createLazyQuery(Documents.AlertDocument);
export const useHeroQuery = createQuery(Documents.HeroDocument);
export const useHeroLazyQuery = createLazyQuery(Documents.HeroDocument);
export const useMainHeroQuery = createQuery(Documents.MainHeroDocument);
export const useMainHeroLazyQuery = createLazyQuery(Documents.MainHeroDocument);
export const useMarketingTileGroupsQuery = createQuery(Documents.MarketingTileGroupsDocument);
export const useMarketingTileGroupsLazyQuery = createLazyQuery(Documents.MarketingTileGroupsDocument);
export const useMarketingCardGroupsQuery = createQuery(Documents.MarketingCardGroupsDocument);
export const useMarketingCardGroupsLazyQuery = createLazyQuery(Documents.MarketingCardGroupsDocument);
export const useHomePageBannersQuery = createQuery(Documents.HomePageBannersDocument);
export const useHomePageBannersLazyQuery = createLazyQuery(Documents.HomePageBannersDocument);
