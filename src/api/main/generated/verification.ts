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

/**
 * Names no phone number, only a sessionId. A screen that lets the user change the number has to
 * store it by another operation.
 */
export type SendPhoneVerificationInput = {
  platform?: Platform | null | undefined;
  sessionId: string;
  stage?: string | null | undefined;
};

/**
 * Both fields are optional, so an empty object is a valid input. There is no field for the
 * address.
 */
export type VerificationEmailInput = {
  platform?: Platform | null | undefined;
  stage?: string | null | undefined;
};

/**
 * Needs the code together with a sessionId, the same field that SendPhoneVerificationInput
 * requires, so the caller keeps that ID at hand across both steps.
 */
export type VerifyPhoneNumberInput = {
  code: string;
  platform?: Platform | null | undefined;
  sessionId: string;
  stage?: string | null | undefined;
};

export type ResendVerificationEmailMutationVariables = Exact<{
  input: Types.VerificationEmailInput;
}>;


export type ResendVerificationEmailMutation = { resendVerificationEmail: boolean };

export type SendPhoneVerificationMutationVariables = Exact<{
  input: Types.SendPhoneVerificationInput;
}>;


export type SendPhoneVerificationMutation = { sendPhoneVerification: boolean };

export type VerifyPhoneNumberMutationVariables = Exact<{
  input: Types.VerifyPhoneNumberInput;
}>;


export type VerifyPhoneNumberMutation = { verifyPhoneNumber: boolean };


/**
 * The input is non-null even though all its fields are optional: pass { input: {} }, not an empty
 * variables object.
 */
export const ResendVerificationEmailDocument = lazyDocument<ResendVerificationEmailMutation, ResendVerificationEmailMutationVariables>("mutation ResendVerificationEmail($input:VerificationEmailInput!)@authRequired{resendVerificationEmail(input:$input)}");
export const SendPhoneVerificationDocument = lazyDocument<SendPhoneVerificationMutation, SendPhoneVerificationMutationVariables>("mutation SendPhoneVerification($input:SendPhoneVerificationInput!)@authRequired@gateway(flag:\"enable-gateway-sendPhoneVerification\"){sendPhoneVerification(input:$input)}");
export const VerifyPhoneNumberDocument = lazyDocument<VerifyPhoneNumberMutation, VerifyPhoneNumberMutationVariables>("mutation VerifyPhoneNumber($input:VerifyPhoneNumberInput!)@authRequired@gateway(flag:\"enable-gateway-verifyPhoneNumber\"){verifyPhoneNumber(input:$input)}");
