/*
 * Binds operation documents from './features' to exported hooks, two per document: one made by
 * createQuery and one by createLazyQuery. The hooks are built once, as the module loads, so every
 * importer shares the same functions. The fragment documents in './features' get no hook, because
 * GraphQL can't execute a fragment on its own.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../contentAccessors';
import * as Documents from './features';

export const useAllFeatureIdsQuery = createQuery(Documents.AllFeatureIdsDocument);
export const useAllFeatureIdsLazyQuery = createLazyQuery(Documents.AllFeatureIdsDocument);
export const useFeatureLayoutQuery = createQuery(Documents.FeatureLayoutDocument);
export const useFeatureLayoutLazyQuery = createLazyQuery(Documents.FeatureLayoutDocument);
export const useFeatureDisclaimersQuery = createQuery(Documents.FeatureDisclaimersDocument);
export const useFeatureDisclaimersLazyQuery = createLazyQuery(Documents.FeatureDisclaimersDocument);
export const useFeatureBeeperQuery = createQuery(Documents.FeatureBeeperDocument);
export const useFeatureBeeperLazyQuery = createLazyQuery(Documents.FeatureBeeperDocument);
export const useFeatureGeolocationMapMarkersQuery = createQuery(Documents.FeatureGeolocationMapMarkersDocument);
export const useFeatureGeolocationMapMarkersLazyQuery = createLazyQuery(Documents.FeatureGeolocationMapMarkersDocument);
export const useFeatureGeolocationModalQuery = createQuery(Documents.FeatureGeolocationModalDocument);
export const useFeatureGeolocationModalLazyQuery = createLazyQuery(Documents.FeatureGeolocationModalDocument);
export const useFeatureGiftQuery = createQuery(Documents.FeatureGiftDocument);
export const useFeatureGiftLazyQuery = createLazyQuery(Documents.FeatureGiftDocument);
/**
 * The document asks for at most one entry but still yields a list, so callers read the first
 * element of allAppData and must cope with an empty array.
 */
export const useSingleAppDataQuery = createQuery(Documents.SingleAppDataDocument);
export const useSingleAppDataLazyQuery = createLazyQuery(Documents.SingleAppDataDocument);
export const usePlaceholderFieldsQuery = createQuery(Documents.PlaceholderFieldsDocument);
export const usePlaceholderFieldsLazyQuery = createLazyQuery(Documents.PlaceholderFieldsDocument);
