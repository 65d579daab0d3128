/*
 * Creates hooks for offers, rewards, product categories and the promotion message from the
 * documents in './incentives'. Every document goes through createQuery and createLazyQuery once,
 * at module load, which gives callers a choice of accessor for the same operation. No options are
 * passed here, so per-call settings have to come from the caller or from the two factories.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../contentAccessors';
import * as Documents from './incentives';

export const useLoyaltySystemwideOffersQuery = createQuery(Documents.LoyaltySystemwideOffersDocument);
export const useLoyaltySystemwideOffersLazyQuery = createLazyQuery(Documents.LoyaltySystemwideOffersDocument);
export const useLoyaltyOfferConfigsQuery = createQuery(Documents.LoyaltyOfferConfigsDocument);
export const useLoyaltyOfferConfigsLazyQuery = createLazyQuery(Documents.LoyaltyOfferConfigsDocument);
export const useLoyaltyOfferTemplatesQuery = createQuery(Documents.LoyaltyOfferTemplatesDocument);
export const useLoyaltyOfferTemplatesLazyQuery = createLazyQuery(Documents.LoyaltyOfferTemplatesDocument);
export const useLoyaltyRewardsQuery = createQuery(Documents.LoyaltyRewardsDocument);
export const useLoyaltyRewardsLazyQuery = createLazyQuery(Documents.LoyaltyRewardsDocument);
export const useCmsConfigRewardsQuery = createQuery(Documents.CmsConfigRewardsDocument);
export const useCmsConfigRewardsLazyQuery = createLazyQuery(Documents.CmsConfigRewardsDocument);
export const useGetAllProductCategoriesQuery = createQuery(Documents.GetAllProductCategoriesDocument);
export const useGetAllProductCategoriesLazyQuery = createLazyQuery(Documents.GetAllProductCategoriesDocument);
/**
 * This pair and the next differ only by "Only" in their names, but they are bound to different
 * documents. Swapping one for the other changes which operation runs, so check the result type
 * when moving a caller between them.
 */
export const useFeatureLoyaltyRewardListCategoriesOnlyQuery = createQuery(Documents.FeatureLoyaltyRewardListCategoriesOnlyDocument);
export const useFeatureLoyaltyRewardListCategoriesOnlyLazyQuery = createLazyQuery(Documents.FeatureLoyaltyRewardListCategoriesOnlyDocument);
export const useFeatureLoyaltyRewardListCategoriesQuery = createQuery(Documents.FeatureLoyaltyRewardListCategoriesDocument);
export const useFeatureLoyaltyRewardListCategoriesLazyQuery = createLazyQuery(Documents.FeatureLoyaltyRewardListCategoriesDocument);
export const useSystemwidePromotionMessageQuery = createQuery(Documents.SystemwidePromotionMessageDocument);
export const useSystemwidePromotionMessageLazyQuery = createLazyQuery(Documents.SystemwidePromotionMessageDocument);
