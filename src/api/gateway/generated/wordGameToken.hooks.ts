/*
 * Wraps the same token document with `createQuery` and `createLazyQuery`, so both hooks share one
 * text and its types.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../accessors';
import * as Documents from './wordGameToken';

export const useGetWordGameJwtQuery = createQuery(Documents.GetWordGameJwtDocument);
export const useGetWordGameJwtLazyQuery = createLazyQuery(Documents.GetWordGameJwtDocument);
