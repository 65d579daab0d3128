import type * as Types from './schema';

import { createQuery, createLazyQuery } from '@/api/contentAccessors';
import * as Documents from './nutritionExplorer';

export const useGetNutritionExplorerWidgetsQuery = createQuery(Documents.GetNutritionExplorerWidgetsDocument);
export const useGetNutritionExplorerWidgetsLazyQuery = createLazyQuery(Documents.GetNutritionExplorerWidgetsDocument);
