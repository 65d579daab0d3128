/*
 * Builds plain and lazy query hooks for ten menu documents. Items, combos, pickers and sections
 * have two documents, one for the object and a separate one for its availability, so the two can
 * be requested independently.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../contentAccessors';
import * as Documents from './menuObjects';

export const useGetItemQuery = createQuery(Documents.GetItemDocument);
/**
 * Takes the same document object as the plain hook above, so an edit to the query in menuObjects
 * reaches both.
 */
export const useGetItemLazyQuery = createLazyQuery(Documents.GetItemDocument);
/**
 * Built from a different document than useGetItemQuery, so the two are separate queries even when
 * used for the same item.
 */
export const useGetItemAvailabilityQuery = createQuery(Documents.GetItemAvailabilityDocument);
export const useGetItemAvailabilityLazyQuery = createLazyQuery(Documents.GetItemAvailabilityDocument);
export const useGetComboQuery = createQuery(Documents.GetComboDocument);
export const useGetComboLazyQuery = createLazyQuery(Documents.GetComboDocument);
export const useGetComboAvailabilityQuery = createQuery(Documents.GetComboAvailabilityDocument);
export const useGetComboAvailabilityLazyQuery = createLazyQuery(Documents.GetComboAvailabilityDocument);
export const useGetPickerQuery = createQuery(Documents.GetPickerDocument);
export const useGetPickerLazyQuery = createLazyQuery(Documents.GetPickerDocument);
export const useGetPickerAvailabilityQuery = createQuery(Documents.GetPickerAvailabilityDocument);
export const useGetPickerAvailabilityLazyQuery = createLazyQuery(Documents.GetPickerAvailabilityDocument);
export const useGetSectionQuery = createQuery(Documents.GetSectionDocument);
export const useGetSectionLazyQuery = createLazyQuery(Documents.GetSectionDocument);
export const useGetSectionAvailabilityQuery = createQuery(Documents.GetSectionAvailabilityDocument);
export const useGetSectionAvailabilityLazyQuery = createLazyQuery(Documents.GetSectionAvailabilityDocument);
/**
 * Menu sections and product categories have no availability hook beside them, unlike the four
 * object kinds above.
 */
export const useGetMenuSectionsQuery = createQuery(Documents.GetMenuSectionsDocument);
export const useGetMenuSectionsLazyQuery = createLazyQuery(Documents.GetMenuSectionsDocument);
export const useGetProductCategoryQuery = createQuery(Documents.GetProductCategoryDocument);
export const useGetProductCategoryLazyQuery = createLazyQuery(Documents.GetProductCategoryDocument);
