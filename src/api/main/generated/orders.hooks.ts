/*
 * Binds each order document from ./orders to the accessor factories, so callers get ready hooks
 * instead of handling documents. Every read gets both a query hook and a lazy one built from the
 * same document, and every write gets a mutation hook.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery, createMutation } from '../../accessors';
import * as Documents from './orders';

/**
 * The factories run once, when this module is loaded, so each hook is one fixed export. Calling
 * createQuery inside a component would build another on every render.
 */
export const useListRecommendationItemsQuery = createQuery(Documents.ListRecommendationItemsDocument);
export const useListRecommendationItemsLazyQuery = createLazyQuery(Documents.ListRecommendationItemsDocument);
export const usePriceOrderMutation = createMutation(Documents.PriceOrderDocument);
export const useCommitOrderMutation = createMutation(Documents.CommitOrderDocument);
export const useFireOrderMutation = createMutation(Documents.FireOrderDocument);
export const useGetOrderQuery = createQuery(Documents.GetOrderDocument);
export const useGetOrderLazyQuery = createLazyQuery(Documents.GetOrderDocument);
export const useDeliveryStatusQuery = createQuery(Documents.DeliveryStatusDocument);
export const useDeliveryStatusLazyQuery = createLazyQuery(Documents.DeliveryStatusDocument);
export const useGetStoreOrderQuery = createQuery(Documents.GetStoreOrderDocument);
export const useGetStoreOrderLazyQuery = createLazyQuery(Documents.GetStoreOrderDocument);
export const useGetUserOrdersQuery = createQuery(Documents.GetUserOrdersDocument);
export const useGetUserOrdersLazyQuery = createLazyQuery(Documents.GetUserOrdersDocument);
export const useGetUserOrderQuery = createQuery(Documents.GetUserOrderDocument);
export const useGetUserOrderLazyQuery = createLazyQuery(Documents.GetUserOrderDocument);
