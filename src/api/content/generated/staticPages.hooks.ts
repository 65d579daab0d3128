/*
 * Binds the three static-page documents to the content system's hooks. Each document gets one hook
 * from createQuery and a lazy twin from createLazyQuery, so both forms send the same text and
 * share its types.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../contentAccessors';
import * as Documents from './staticPages';

export const useGetStaticPageRoutesQuery = createQuery(Documents.GetStaticPageRoutesDocument);
export const useGetStaticPageRoutesLazyQuery = createLazyQuery(Documents.GetStaticPageRoutesDocument);
export const useGetStaticPageQuery = createQuery(Documents.GetStaticPageDocument);
export const useGetStaticPageLazyQuery = createLazyQuery(Documents.GetStaticPageDocument);
export const useGetNutritionPageQuery = createQuery(Documents.GetNutritionPageDocument);
export const useGetNutritionPageLazyQuery = createLazyQuery(Documents.GetNutritionPageDocument);
