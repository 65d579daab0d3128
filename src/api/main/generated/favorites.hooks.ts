/*
 * Binds the favorites documents to typed hooks: the query gets a plain and a lazy form, the
 * mutations one each. Variables and results take their types from the documents.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery, createMutation } from '../../accessors';
import * as Documents from './favorites';

export const useGetUserFavoritesQuery = createQuery(Documents.GetUserFavoritesDocument);
export const useGetUserFavoritesLazyQuery = createLazyQuery(Documents.GetUserFavoritesDocument);
export const useCreateFavoriteMutation = createMutation(Documents.CreateFavoriteDocument);
export const useUpdateFavoriteMutation = createMutation(Documents.UpdateFavoriteDocument);
export const useDeleteFavoriteMutation = createMutation(Documents.DeleteFavoriteDocument);
