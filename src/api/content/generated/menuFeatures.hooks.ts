/*
 * Turns six feature-level menu documents into hooks, one plain and one lazy per document. The
 * hooks are built when the module loads and hold no menu logic: the fields requested are decided
 * by the documents in menuFeatures.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../contentAccessors';
import * as Documents from './menuFeatures';

export const useFeatureMenuDayPartsQuery = createQuery(Documents.FeatureMenuDayPartsDocument);
export const useFeatureMenuDayPartsLazyQuery = createLazyQuery(Documents.FeatureMenuDayPartsDocument);
export const useFeatureMenuQuery = createQuery(Documents.FeatureMenuDocument);
export const useFeatureMenuLazyQuery = createLazyQuery(Documents.FeatureMenuDocument);
/**
 * Uses its own document and not FeatureMenuDocument, so a field added directly to that query does
 * not appear here by itself.
 */
export const useFeatureMenuAdaptableCardsQuery = createQuery(Documents.FeatureMenuAdaptableCardsDocument);
export const useFeatureMenuAdaptableCardsLazyQuery = createLazyQuery(Documents.FeatureMenuAdaptableCardsDocument);
export const useFeatureNutritionQuery = createQuery(Documents.FeatureNutritionDocument);
export const useFeatureNutritionLazyQuery = createLazyQuery(Documents.FeatureNutritionDocument);
export const useFeatureStaticMenuQuery = createQuery(Documents.FeatureStaticMenuDocument);
export const useFeatureStaticMenuLazyQuery = createLazyQuery(Documents.FeatureStaticMenuDocument);
export const useFeatureFoodwareQuery = createQuery(Documents.FeatureFoodwareDocument);
export const useFeatureFoodwareLazyQuery = createLazyQuery(Documents.FeatureFoodwareDocument);
