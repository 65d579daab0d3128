/*
 * Binds the two loyalty-card query documents to hooks, giving each a plain and a lazy variant
 * built from the same document, so both variants share one query text.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../contentAccessors';
import * as Documents from './loyaltyCard';

export const useFeatureLoyaltyClaimPointsContentQuery = createQuery(Documents.FeatureLoyaltyClaimPointsContentDocument);
export const useFeatureLoyaltyClaimPointsContentLazyQuery = createLazyQuery(Documents.FeatureLoyaltyClaimPointsContentDocument);
export const useGetFeatureScanAndPayQuery = createQuery(Documents.GetFeatureScanAndPayDocument);
export const useGetFeatureScanAndPayLazyQuery = createLazyQuery(Documents.GetFeatureScanAndPayDocument);
