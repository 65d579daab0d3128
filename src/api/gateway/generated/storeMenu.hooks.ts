import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../accessors';
import * as Documents from './storeMenu';

export const useStoreMenuQuery = createQuery(Documents.StoreMenuDocument);
export const useStoreMenuLazyQuery = createLazyQuery(Documents.StoreMenuDocument);
export const useStoreMenuWithConnectorHoursQuery = createQuery(Documents.StoreMenuWithConnectorHoursDocument);
export const useStoreMenuWithConnectorHoursLazyQuery = createLazyQuery(Documents.StoreMenuWithConnectorHoursDocument);
export const usePlusDataQuery = createQuery(Documents.PlusDataDocument);
export const usePlusDataLazyQuery = createLazyQuery(Documents.PlusDataDocument);
