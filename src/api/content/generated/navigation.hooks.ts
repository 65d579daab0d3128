/*
 * Exposes the footer query as a plain and a lazy hook sharing one document.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../contentAccessors';
import * as Documents from './navigation';

export const useFeatureFooterQuery = createQuery(Documents.FeatureFooterDocument);
export const useFeatureFooterLazyQuery = createLazyQuery(Documents.FeatureFooterDocument);
