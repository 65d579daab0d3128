import type * as Types from './schema';

import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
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

export type CheckRefundEligibilityQueryVariables = Exact<{
  orxOrderId: string | number;
}>;


export type CheckRefundEligibilityQuery = { checkRefundEligibility: { eligible: boolean, ineligibilityReason: Types.RefundIneligibilityReason | null } };


export const CreateSupportCaseDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreateSupportCase"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"caseInfo"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"SupportCaseInput"}}}}],"directives":[{"kind":"Directive","name":{"kind":"Name","value":"gateway"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"flag"},"value":{"kind":"StringValue","value":"enable-gateway-createSupportCase","block":false}}]}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createSupportCase"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"caseInfo"},"value":{"kind":"Variable","name":{"kind":"Name","value":"caseInfo"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"caseId"}}]}}]}}]} as unknown as DocumentNode<CreateSupportCaseMutation, CreateSupportCaseMutationVariables>;
export const CheckRefundEligibilityDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"CheckRefundEligibility"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"orxOrderId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"directives":[{"kind":"Directive","name":{"kind":"Name","value":"authRequired"}},{"kind":"Directive","name":{"kind":"Name","value":"gateway"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"flag"},"value":{"kind":"StringValue","value":"enable-gateway-checkRefundEligibility","block":false}}]}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"checkRefundEligibility"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"orxOrderId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"orxOrderId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"eligible"}},{"kind":"Field","name":{"kind":"Name","value":"ineligibilityReason"}}]}}]}}]} as unknown as DocumentNode<CheckRefundEligibilityQuery, CheckRefundEligibilityQueryVariables>;