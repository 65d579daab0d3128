/*
 * Turns the support documents into hooks at module load. The refund check exists as a query and as
 * a lazy query over one document.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery, createMutation } from '../../accessors';
import * as Documents from './support';

export const useCreateSupportCaseMutation = createMutation(Documents.CreateSupportCaseDocument);
export const useCheckRefundEligibilityQuery = createQuery(Documents.CheckRefundEligibilityDocument);
export const useCheckRefundEligibilityLazyQuery = createLazyQuery(Documents.CheckRefundEligibilityDocument);
