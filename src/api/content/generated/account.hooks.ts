/*
 * Makes a pair of hooks for each account query: one that asks by itself and a lazy one that waits
 * to be called. Both hooks of a pair share one document object from `./account`, so a change to a
 * query there reaches the two together.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../contentAccessors';
import * as Documents from './account';

export const useFeatureAccountQuery = createQuery(Documents.FeatureAccountDocument);
export const useFeatureAccountLazyQuery = createLazyQuery(Documents.FeatureAccountDocument);
export const useFeatureAccountFormQuery = createQuery(Documents.FeatureAccountFormDocument);
export const useFeatureAccountFormLazyQuery = createLazyQuery(Documents.FeatureAccountFormDocument);
export const useFeatureAccountDeletePageQuery = createQuery(Documents.FeatureAccountDeletePageDocument);
export const useFeatureAccountDeletePageLazyQuery = createLazyQuery(Documents.FeatureAccountDeletePageDocument);
export const useFeatureAccountRequestInfoPageQuery = createQuery(Documents.FeatureAccountRequestInfoPageDocument);
export const useFeatureAccountRequestInfoPageLazyQuery = createLazyQuery(Documents.FeatureAccountRequestInfoPageDocument);
