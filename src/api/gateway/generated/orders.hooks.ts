/*
 * Builds a query hook and a lazy query hook for both the order list and the single order, each
 * pair sharing one document.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../accessors';
import * as Documents from './orders';

export const useGetUserOrdersQuery = createQuery(Documents.GetUserOrdersDocument);
export const useGetUserOrdersLazyQuery = createLazyQuery(Documents.GetUserOrdersDocument);
export const useGetUserOrderQuery = createQuery(Documents.GetUserOrderDocument);
export const useGetUserOrderLazyQuery = createLazyQuery(Documents.GetUserOrderDocument);
