/*
 * Pairs each support document with two hooks, one from createQuery and a lazy one from
 * createLazyQuery. The types of answer and variables are inferred from the document, so a changed
 * query reaches callers without an edit here.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../contentAccessors';
import * as Documents from './support';

export const useGetSupportSubcategoryQuery = createQuery(Documents.GetSupportSubcategoryDocument);
export const useGetSupportSubcategoryLazyQuery = createLazyQuery(Documents.GetSupportSubcategoryDocument);
export const useGetSupportCategoryGroupQuery = createQuery(Documents.GetSupportCategoryGroupDocument);
export const useGetSupportCategoryGroupLazyQuery = createLazyQuery(Documents.GetSupportCategoryGroupDocument);
/**
 * Takes its variable as `supportDataId`, while the two pairs above take `id`.
 */
export const useGetSupportDataQuery = createQuery(Documents.GetSupportDataDocument);
export const useGetSupportDataLazyQuery = createLazyQuery(Documents.GetSupportDataDocument);
