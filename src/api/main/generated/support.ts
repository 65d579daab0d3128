import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type Platform =
  | 'app'
  | 'kiosk'
  | 'web';

export type RefundIneligibilityReason =
  | 'ALREADY_REFUNDED'
  | 'ORDER_BEING_DELIVERED'
  | 'ORDER_NOT_FOUND'
  | 'ORDER_TOO_OLD';

/**
 * Only comments is required. A case can therefore be created without an order, a restaurant or a
 * contact.
 */
export type SupportCaseInput = {
  categoryId?: string | null | undefined;
  comments: string;
  email?: string | null | undefined;
  issueId?: string | null | undefined;
  language?: string | null | undefined;
  name?: string | null | undefined;
  orderId?: string | null | undefined;
  /** In the restaurant's time zone. */
  orderTime?: string | null | undefined;
  platform?: Platform | null | undefined;
  restaurantId?: string | null | undefined;
  /** pickUp, delivery or notApplicable. */
  serviceMode?: string | null | undefined;
  storeAddress?: string | null | undefined;
  subcategoryId?: string | null | undefined;
};

export type CreateSupportCaseMutationVariables = Exact<{
  caseInfo: Types.SupportCaseInput;
}>;


export type CreateSupportCaseMutation = { createSupportCase: { caseId: string } };

/**
 * A GraphQL ID accepts a string or an integer as input, hence the union: 42 and "42" are both
 * accepted.
 */
export type CheckRefundEligibilityQueryVariables = Exact<{
  orxOrderId: string | number;
}>;


/**
 * The type does not tie the two fields together, so eligible being false does not narrow the
 * reason to non-null. Handle null there as well.
 */
export type CheckRefundEligibilityQuery = { checkRefundEligibility: { eligible: boolean, ineligibilityReason: Types.RefundIneligibilityReason | null } };


export const CreateSupportCaseDocument = lazyDocument<CreateSupportCaseMutation, CreateSupportCaseMutationVariables>("mutation CreateSupportCase($caseInfo:SupportCaseInput!)@gateway(flag:\"enable-gateway-createSupportCase\"){createSupportCase(caseInfo:$caseInfo){caseId}}");
export const CheckRefundEligibilityDocument = lazyDocument<CheckRefundEligibilityQuery, CheckRefundEligibilityQueryVariables>("query CheckRefundEligibility($orxOrderId:ID!)@authRequired@gateway(flag:\"enable-gateway-checkRefundEligibility\"){checkRefundEligibility(orxOrderId:$orxOrderId){eligible ineligibilityReason}}");
