/*
 * Turns whatever a failed sign-up threw into one of five reasons. It looks at the error's own
 * code, its message and the codes in the server's errors, and falls back to Other when none is
 * known.
 */
import {
  GraphQLErrorCodes,
  getServerErrors,
  graphQLErrorsIncludeExtensionCode,
} from '@/core/errors/graphQLErrors';
import { SIGN_IN_FAIL } from './signInFailure';

export const SignUpFailure = {
  DuplicateAccount: 'DuplicateAccount',
  ExistingEmail: 'ExistingEmail',
  /** The account was made, but signing in to it failed. */
  SignInFailed: 'SignInFailed',
  InvalidEmail: 'InvalidEmail',
  Other: 'Other',
} as const;
export type SignUpFailure = keyof typeof SignUpFailure;

/** Why the sign-up failed. The first matching reason counts. */
export function getSignUpFailure(error: unknown): SignUpFailure {
  // Null and undefined can't be destructured, so an empty object takes their place and they end as
  // Other.
  const { code, message } = (error ?? {}) as { code?: unknown; message?: unknown };
  const serverSays = (errorCode: GraphQLErrorCodes) =>
    graphQLErrorsIncludeExtensionCode(getServerErrors(error), errorCode);

  // Must come before the check for a taken address, because both codes can arrive together.
  if (serverSays(GraphQLErrorCodes.SIGNUP_VALIDATION_ERROR)) return SignUpFailure.DuplicateAccount;
  const isEmailTaken =
    code === 'UsernameExistsException' ||
    String(message).includes('LEGACY_USER_CREATE_CONFLICT') ||
    serverSays(GraphQLErrorCodes.AUTH_EMAIL_ALREADY_EXIST);
  if (isEmailTaken) return SignUpFailure.ExistingEmail;
  if (code === SIGN_IN_FAIL) return SignUpFailure.SignInFailed;
  if (serverSays(GraphQLErrorCodes.ZERO_BOUNCE_VALIDATION_FAILED)) return SignUpFailure.InvalidEmail;
  return SignUpFailure.Other;
}
