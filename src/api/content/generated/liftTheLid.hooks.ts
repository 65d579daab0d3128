/*
 * Exposes the single GetAllLiftTheLids document as two hooks, one from createQuery and one from
 * createLazyQuery.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../contentAccessors';
import * as Documents from './liftTheLid';

export const useGetAllLiftTheLidsQuery = createQuery(Documents.GetAllLiftTheLidsDocument);
export const useGetAllLiftTheLidsLazyQuery = createLazyQuery(Documents.GetAllLiftTheLidsDocument);
