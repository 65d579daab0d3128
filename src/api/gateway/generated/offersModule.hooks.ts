/*
 * Builds the React-style hooks for the offers module by handing each GraphQL document to an
 * accessor factory at import time.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery, createMutation } from '../../accessors';
import * as Documents from './offersModule';

export const useGetUserOffersQuery = createQuery(Documents.GetUserOffersDocument);
export const useGetUserOffersLazyQuery = createLazyQuery(Documents.GetUserOffersDocument);
export const useActivateLoyaltyOfferMutation = createMutation(Documents.ActivateLoyaltyOfferDocument);
