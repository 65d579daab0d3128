/*
 * Wraps two of the documents in './loyalty' in hooks; the other documents there have none here, so
 * they must be used directly or through other wrappers.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '@/api/contentAccessors';
import * as Documents from './loyalty';

export const useSingleLoyaltyContentQuery = createQuery(Documents.SingleLoyaltyContentDocument);
export const useSingleLoyaltyContentLazyQuery = createLazyQuery(Documents.SingleLoyaltyContentDocument);
export const useBirthdayLegalTextQuery = createQuery(Documents.BirthdayLegalTextDocument);
export const useBirthdayLegalTextLazyQuery = createLazyQuery(Documents.BirthdayLegalTextDocument);
