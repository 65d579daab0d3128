/*
 * Binds the promotion documents to the accessor factories once, when the module loads, so
 * importers share the same hooks. Both queries get one hook from `createQuery` and one from
 * `createLazyQuery`, built on the same document; the mutations get one hook each.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery, createMutation } from '../../accessors';
import * as Documents from './promotions';

export const useOrderSelectionByTypeQuery = createQuery(Documents.OrderSelectionByTypeDocument);
export const useOrderSelectionByTypeLazyQuery = createLazyQuery(Documents.OrderSelectionByTypeDocument);
export const useCreateOrderSelectionByTypeMutation = createMutation(Documents.CreateOrderSelectionByTypeDocument);
export const usePromotionValidatePromoCodeMutation = createMutation(Documents.PromotionValidatePromoCodeDocument);
export const usePromotionRedeemPromoCodeMutation = createMutation(Documents.PromotionRedeemPromoCodeDocument);
export const useUpsellRecommendationsQuery = createQuery(Documents.UpsellRecommendationsDocument);
export const useUpsellRecommendationsLazyQuery = createLazyQuery(Documents.UpsellRecommendationsDocument);
