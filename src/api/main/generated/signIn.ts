/*
 * Pairs the GraphQL text of the sign-up, OTP and sign-in link operations with TypeScript types for
 * their variables and results. lazyDocument receives the text as a plain string and the two types
 * as type arguments, so the compiler cannot compare them: a changed selection needs a changed type
 * as well. The variables types take their inputs from the schema module, not from the like-named
 * input types declared below.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The type demands neither email nor phoneNumber, so an input without both still compiles. The
 * caller has to decide which contact to fill in.
 */
export type CreateOtpInput = {
  email?: string | null | undefined;
  phoneNumber?: string | null | undefined;
  platform?: Platform | null | undefined;
  stage?: string | null | undefined;
};

export type FavoriteStoreInput = {
  storeId: string;
  storeNumber: string;
};

export type IsoCountryCode =
  | 'CAN'
  | 'GBR'
  | 'USA';

export type Platform =
  | 'app'
  | 'kiosk'
  | 'web';

/**
 * Has no sessionId, unlike ValidateOtpInput. The resend mutation answers with a bare boolean, so
 * it gives the caller no new session ID either.
 */
export type ResendOtpInput = {
  email?: string | null | undefined;
  phoneNumber?: string | null | undefined;
  platform?: Platform | null | undefined;
};

export type SignInLinkInput = {
  email: string;
  platform?: Platform | null | undefined;
  stage?: string | null | undefined;
};

export type SignUpInput = {
  country: IsoCountryCode;
  dob?: string | null | undefined;
  email: string;
  favoriteStores?: Array<FavoriteStoreInput> | null | undefined;
  name: string;
  phoneNumber?: string | null | undefined;
  platform?: Platform | null | undefined;
  stage?: string | null | undefined;
  wantsPromotionalEmails?: boolean | null | undefined;
  zipcode?: string | null | undefined;
};

/**
 * The code alone is not enough: sessionId is required too. CreateOtpMutation returns a field of
 * that name, so its result has to be kept until the user has typed the code.
 */
export type ValidateOtpInput = {
  email?: string | null | undefined;
  otpCode: string;
  phoneNumber?: string | null | undefined;
  sessionId: string;
};

export type ValidateSignInLinkInput = {
  email: string;
  jwt: string;
};

export type SignUpMutationVariables = Exact<{
  input: Types.SignUpInput;
}>;


export type SignUpMutation = { signUp: { jwt: string } };

export type SignUpCompleteQueryVariables = Exact<{
  email: string;
}>;


/**
 * The field is a scalar without a sub-selection, so the boolean sits directly under
 * signUpComplete.
 */
export type SignUpCompleteQuery = { signUpComplete: boolean };

export type SignInJwtMutationVariables = Exact<{
  input: Types.SignInLinkInput;
}>;


export type SignInJwtMutation = { signInJwt: boolean };

export type CreateOtpMutationVariables = Exact<{
  input: Types.CreateOtpInput;
}>;


export type CreateOtpMutation = { createOtp: { sessionId: string } };

export type ValidateOtpMutationVariables = Exact<{
  input: Types.ValidateOtpInput;
}>;


/**
 * Same three fields as ValidateSignInLinkMutation returns, so code that continues after an OTP can
 * also continue after a link.
 */
export type ValidateOtpMutation = { validateOtp: { email: string, sessionId: string, code: string } };

export type ResendCurrentLoginOtpMutationVariables = Exact<{
  input: Types.ResendOtpInput;
}>;


export type ResendCurrentLoginOtpMutation = { resendCurrentLoginOtp: boolean };

export type ValidateSignInLinkMutationVariables = Exact<{
  input: Types.ValidateSignInLinkInput;
}>;


export type ValidateSignInLinkMutation = { validateSignInLink: { email: string, sessionId: string, code: string } };


/**
 * The exclamation mark makes the input non-null: GraphQL rejects a missing or null input before it
 * runs the mutation.
 */
export const SignUpDocument = lazyDocument<SignUpMutation, SignUpMutationVariables>("mutation SignUp($input:SignUpInput!){signUp(input:$input){jwt}}");
export const SignUpCompleteDocument = lazyDocument<SignUpCompleteQuery, SignUpCompleteQueryVariables>("query SignUpComplete($email:String!){signUpComplete(email:$email)}");
export const SignInJwtDocument = lazyDocument<SignInJwtMutation, SignInJwtMutationVariables>("mutation SignInJwt($input:SignInLinkInput!){signInJwt(input:$input)}");
export const CreateOtpDocument = lazyDocument<CreateOtpMutation, CreateOtpMutationVariables>("mutation CreateOtp($input:CreateOtpInput!){createOtp(input:$input){sessionId}}");
export const ValidateOtpDocument = lazyDocument<ValidateOtpMutation, ValidateOtpMutationVariables>("mutation ValidateOtp($input:ValidateOtpInput!){validateOtp(input:$input){email sessionId code}}");
export const ResendCurrentLoginOtpDocument = lazyDocument<ResendCurrentLoginOtpMutation, ResendCurrentLoginOtpMutationVariables>("mutation ResendCurrentLoginOtp($input:ResendOtpInput!){resendCurrentLoginOtp(input:$input)}");
export const ValidateSignInLinkDocument = lazyDocument<ValidateSignInLinkMutation, ValidateSignInLinkMutationVariables>("mutation ValidateSignInLink($input:ValidateSignInLinkInput!){validateSignInLink(input:$input){email sessionId code}}");
