/*
 * Turns the GraphQL operation documents from ./offers into ready-made accessors, so callers import
 * a hook and not a document. Each query goes through both createQuery and createLazyQuery, giving
 * two accessors over one shared document, while mutations go through createMutation.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery, createMutation } from '../../accessors';
import * as Documents from './offers';

export const useEvaluateAllUserOffersQuery = createQuery(Documents.EvaluateAllUserOffersDocument);
export const useEvaluateAllUserOffersLazyQuery = createLazyQuery(Documents.EvaluateAllUserOffersDocument);
export const useEvaluateUserOffersQuery = createQuery(Documents.EvaluateUserOffersDocument);
export const useEvaluateUserOffersLazyQuery = createLazyQuery(Documents.EvaluateUserOffersDocument);
/**
 * Mutations get a single accessor with no lazy twin. The fragment document in ./offers has none,
 * since a GraphQL fragment cannot be executed alone.
 */
export const useRedeemOfferMutation = createMutation(Documents.RedeemOfferDocument);
export const useListOffersByUserIdQuery = createQuery(Documents.ListOffersByUserIdDocument);
export const useListOffersByUserIdLazyQuery = createLazyQuery(Documents.ListOffersByUserIdDocument);
export const useListCouponsQuery = createQuery(Documents.ListCouponsDocument);
export const useListCouponsLazyQuery = createLazyQuery(Documents.ListCouponsDocument);
export const useIsOfferRedeemableQuery = createQuery(Documents.IsOfferRedeemableDocument);
export const useIsOfferRedeemableLazyQuery = createLazyQuery(Documents.IsOfferRedeemableDocument);
export const useActivateLoyaltyOfferMutation = createMutation(Documents.ActivateLoyaltyOfferDocument);
